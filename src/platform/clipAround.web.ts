import type { View } from 'react-native';

/**
 * What lies outside of `overflow: hidden` can't be seen, yet a browser scrolls to it when it takes the focus, and the
 * application stays shifted aside. Holds still whatever is hidden so around an element.
 */
export function clipAround(inside: View | null) {
  let element = (inside as unknown as HTMLElement | null)?.parentElement;
  for (; element; element = element.parentElement) {
    if (getComputedStyle(element).overflowX === 'hidden') element.style.overflow = 'clip';
  }
}
