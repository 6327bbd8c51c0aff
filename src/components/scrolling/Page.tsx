import type { ComponentProps } from 'react';

import { ScrollView } from './ScrollView';
import { useBottomPadding } from './useBottomPadding';

/** A whole screen that scrolls. The space at its end keeps the system's bar from covering the last lines. */
export function Page({ contentContainerStyle, ...page }: ComponentProps<typeof ScrollView>) {
  return (
    <ScrollView {...page} contentContainerStyle={[contentContainerStyle, useBottomPadding(contentContainerStyle)]} />
  );
}
