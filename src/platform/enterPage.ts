import type { View } from 'react-native';

/** Phones animate a screen that opens, and move their screen reader to it, by themselves. */
export const enterPage: ((page: View, animation?: string) => () => void) | undefined = undefined;
