import type { View } from 'react-native';

import { moves } from './browserAnimation/values';

/** Where a page comes from, by the name of its animation; tabs have none. */
const from: Record<string, string | undefined> = {
  default: 'translateX(100%)',
  slide_from_bottom: 'translateY(100%)',
};

/** Moves a page that has just opened into its place, beside everything else that the browser does. */
export const slideIn = (page: View | null, animation = '') => {
  const element = page as unknown as HTMLElement | null;
  const transform = from[animation];
  if (moves && transform) element?.animate?.([{ transform }, {}], { duration: 260, easing: 'ease-out' });
};
