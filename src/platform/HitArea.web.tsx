import { View, type Insets } from 'react-native';

/** Enlarges the touch area of the control around it, because browsers don't support `hitSlop`. */
export function HitArea({ slop: { top = 0, left = 0, bottom = 0, right = 0 } }: { slop: Insets }) {
  return <View style={{ position: 'absolute', top: -top, left: -left, bottom: -bottom, right: -right }} />;
}
