import { View, type Insets } from 'react-native';

/** Widens the target of the control that holds it: browsers know no `hitSlop`. */
export function HitArea({ slop: { top = 0, left = 0, bottom = 0, right = 0 } }: { slop: Insets }) {
  return <View style={{ position: 'absolute', top: -top, left: -left, bottom: -bottom, right: -right }} />;
}
