import { useState, type ReactNode } from 'react';

import { CollapsingTabs } from '@/components/list/CollapsingTabs';
import type { HeaderOverList } from '@/components/list/PagedList';

type ReviewTabsProps = {
  title: string;
  tabs: readonly { key: string; title: string; count?: number; page: (over: Required<HeaderOverList>) => ReactNode }[];
  index: number;
  onIndex: (index: number) => void;
};

/** Written reviews and what waits for one, side by side; each title tells how many there are. */
export const ReviewTabs = ({ title, tabs, index, onIndex }: ReviewTabsProps) => (
  <CollapsingTabs
    header={{ title }}
    tabs={tabs.map(({ count, ...tab }) => ({ ...tab, title: count ? `${tab.title} ${count}` : tab.title }))}
    index={index}
    onIndex={onIndex}
    renderPage={(tab, over) => tab.page(over)}
  />
);

/** The tab that a route asks for, and then the one that the member chooses; `follows`: a later request counts too. */
export function useTabIndex(params: { tabIndex?: number } | undefined, follows = false) {
  const [asked, setAsked] = useState(params);
  const [index, setIndex] = useState(params?.tabIndex ?? 0);
  if (follows && params !== asked) {
    setAsked(params);
    setIndex(params?.tabIndex ?? 0);
  }
  return [index, setIndex] as const;
}
