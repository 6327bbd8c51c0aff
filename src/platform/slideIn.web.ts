import type { View } from 'react-native';

import { moves } from './browserAnimation/values';

/** Moves a page that has just opened into its place, beside everything else that the browser does. */
export const slideIn = (page: View | null) => {
  const element = page as unknown as HTMLElement | null;
  if (moves) element?.animate?.([{ transform: 'translateX(100%)' }, {}], { duration: 260, easing: 'ease-out' });
};
