import type { Insets } from 'react-native';

/** Phones widen a control's target by themselves. */
export const HitArea = (_: { slop: Insets }) => null;
