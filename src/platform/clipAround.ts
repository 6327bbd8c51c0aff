import type { View } from 'react-native';

/** Phones never scroll a view that isn't a scroll view. */
export const clipAround: ((inside: View | null) => void) | undefined = undefined;
