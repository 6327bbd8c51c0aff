import type { View } from 'react-native';

/**
 * A browser scrolls even an element with `overflow: hidden` when something in its hidden part gets the focus, and the
 * application stays shifted. This changes all such elements around a view to `clip`, which never scrolls.
 */
export function clipAround(inside: View | null) {
  let element = (inside as unknown as HTMLElement | null)?.parentElement;
  for (; element; element = element.parentElement) {
    if (getComputedStyle(element).overflowX === 'hidden') element.style.overflow = 'clip';
  }
}
