import type { View } from 'react-native';

/** Phones never scroll what isn't made for scrolling. */
export const clipAround: ((inside: View | null) => void) | undefined = undefined;
