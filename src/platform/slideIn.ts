import type { View } from 'react-native';

/** Phones move a card that opens by themselves. */
export const slideIn: ((page: View | null, animation?: string) => void) | undefined = undefined;
