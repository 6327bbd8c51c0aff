import type { View } from 'react-native';

/** Phones move a card that opens by themselves, and lead their screen readers there. */
export const enterPage: ((page: View, animation?: string) => () => void) | undefined = undefined;
