import type { ComponentProps } from 'react';

import { ScrollView } from './ScrollView';
import { useEndSpace } from './useEndSpace';

/** What fills a screen and scrolls as a whole: its end can be read above the system's bar. */
export function Page({ contentContainerStyle, ...page }: ComponentProps<typeof ScrollView>) {
  return <ScrollView {...page} contentContainerStyle={[contentContainerStyle, useEndSpace(contentContainerStyle)]} />;
}
