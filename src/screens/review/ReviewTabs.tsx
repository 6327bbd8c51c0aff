import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { QueryName } from '@/api/queries';
import type { ReviewPage } from '@/api/shop';
import type { Flag } from '@/api/types';
import { useStateOf } from '@/base/useStateOf';
import { CollapsingTabs } from '@/components/list/CollapsingTabs';
import { PagedList } from '@/components/list/PagedList';
import { usePagedQuery, type PagedQuery } from '@/components/list/usePagedQuery';
import { useIsMember } from '@/components/members/forMembers';

const PAGE_SIZE = 10;

type ReviewSource<Entry> = {
  queryName: QueryName;
  /** `exstAt` "Y": written reviews, "N": what waits for one. */
  load: (exstAt: Flag, pageNum: number, pageSize: number) => Promise<ReviewPage<Entry>>;
  /** Tells apart what has no review, and so no number of one. */
  waitingKeyOf: (entry: Entry) => string;
};

/** What the member has reviewed, or can. */
export function useReviews<Entry extends { reviewNo?: number }>(
  { queryName, load, waitingKeyOf }: ReviewSource<Entry>,
  exstAt: Flag,
) {
  return usePagedQuery({
    queryKey: [queryName, exstAt],
    load: (pageNum) => load(exstAt, pageNum, PAGE_SIZE),
    pageOf: (body) => body.pagelist,
    keyOf: (entry) => entry.reviewNo ?? waitingKeyOf(entry),
    enabled: useIsMember(),
  });
}

type Reviews<Entry> = {
  list: PagedQuery<Entry, ReviewPage<Entry>>;
  empty: ReactNode;
  footer?: ReactElement;
  renderItem: (entry: Entry) => ReactElement;
};
type ReviewTabsProps<Entry> = {
  title: string;
  index: number;
  onIndex: (index: number) => void;
  written: Reviews<Entry>;
  writable: Reviews<Entry>;
};

/** Written reviews and what waits for one, side by side; each title tells how many there are. */
export function ReviewTabs<Entry>({ title, index, onIndex, written, writable }: ReviewTabsProps<Entry>) {
  const tabs = [
    { key: 'review', name: '내 리뷰', count: written.list.latest?.myReviewCnt, reviews: written },
    { key: 'review_writable', name: '작성 가능한 리뷰', count: writable.list.latest?.myWritngCnt, reviews: writable },
  ];
  return (
    <CollapsingTabs
      header={{ title }}
      tabs={tabs.map(({ name, count, ...tab }) => ({ ...tab, title: count ? `${name} ${count}` : name }))}
      index={index}
      onIndex={onIndex}
      renderPage={({ reviews }, over) => (
        <PagedList {...reviews} over={over} topSpace={25} contentStyle={styles.content} />
      )}
    />
  );
}

/** The tab that a route asks for, and then the one that the member chooses; `follows`: a later request counts too. */
export function useTabIndex(params: { tabIndex?: number } | undefined, follows = false) {
  return useStateOf(follows && params, () => params?.tabIndex ?? 0);
}

const styles = StyleSheet.create({ content: { paddingBottom: 140 } });
