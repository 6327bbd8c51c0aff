import type { View } from 'react-native';

import { isMotionAllowed } from './browserAnimation/values';
import { getPageFocus } from './focusTrap.web';

/** The place where a page's animation starts, by the name of the animation. */
const startPlaces: Record<string, string | undefined> = {
  default: 'translateX(100%)',
  slide_from_bottom: 'translateY(100%)',
};

/**
 * Slides a page that has just opened into its place, by an animation that running scripts don't slow down, and focuses
 * it for keys and screen readers. The returned function moves the focus back.
 */
export const enterPage = (page: View, animation?: string) => {
  const element = page as unknown as HTMLElement;
  // Tests have no elements to animate. A tab has no animation, and the focus stays on the button that opened it.
  if (!('animate' in element) || !animation) return () => {};
  const transform = startPlaces[animation];
  if (isMotionAllowed && transform) element.animate([{ transform }, {}], { duration: 260, easing: 'ease-out' });
  const before = getPageFocus();
  element.focus({ preventScroll: true });
  return () =>
    void setTimeout(() => {
      if (document.activeElement === document.body) before?.focus({ preventScroll: true });
    });
};
