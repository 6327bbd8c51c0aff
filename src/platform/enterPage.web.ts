import type { View } from 'react-native';

import { moves } from './browserAnimation/values';
import { focusOnPage } from './focusTrap.web';

/** Where a page comes from, by the name of its animation. */
const from: Record<string, string | undefined> = {
  default: 'translateX(100%)',
  slide_from_bottom: 'translateY(100%)',
};

/**
 * Moves a page that has just opened into its place, beside everything else that the browser does, and takes keys and
 * screen readers there; the returned function takes them back.
 */
export const enterPage = (page: View, animation?: string) => {
  const element = page as unknown as HTMLElement;
  // Tests draw no page. Tabs have no animation: whoever opens one stays on its button.
  if (!('animate' in element) || !animation) return () => {};
  const transform = from[animation];
  if (moves && transform) element.animate([{ transform }, {}], { duration: 260, easing: 'ease-out' });
  const before = focusOnPage();
  element.focus({ preventScroll: true });
  return () =>
    void setTimeout(() => {
      if (document.activeElement === document.body) before?.focus({ preventScroll: true });
    });
};
