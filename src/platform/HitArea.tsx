import type { Insets } from 'react-native';

/** Phones support `hitSlop` themselves. */
export const HitArea = (_: { slop: Insets }) => null;
