import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/look/theme';

/** How far the chevron is turned; it points left by itself. */
export const ArrowDirection = { Up: '90deg', Left: '0deg', Right: '180deg', Down: '270deg' } as const;

type ArrowProps = {
  style?: StyleProp<ViewStyle>;
  color?: string;
  size?: number;
  /** Of the stroke. */
  thick?: number;
  direction?: (typeof ArrowDirection)[keyof typeof ArrowDirection];
  isRound?: boolean;
};

/** A small chevron. */
export function Arrow({
  style,
  color = colors.black,
  size = 6,
  thick = 1.2,
  direction = ArrowDirection.Right,
  isRound = false,
}: ArrowProps) {
  const side = 2 * size - thick;
  const inset = (thick * Math.SQRT2) / 4;
  const end = isRound ? 2 * inset : inset;
  // Each stroke runs from the tip to one end; the two fill the corner between them.
  const across = size - end - 2 * inset;
  const down = side / 2 - end;
  const beyondTip = thick / 2;
  const beyondEnd = isRound ? thick / 2 : 0;
  const stroke = {
    left: 2 * inset - beyondTip,
    top: (side - thick) / 2,
    width: Math.hypot(across, down) + beyondTip + beyondEnd,
    height: thick,
    borderRadius: isRound ? thick / 2 : 0,
    backgroundColor: color,
    transformOrigin: [beyondTip, thick / 2, 0],
  };
  return (
    <View style={[style, styles.box, { width: side, height: side }]}>
      <View style={{ width: size, height: side, transform: [{ rotate: direction }] }}>
        {[1, -1].map((way) => (
          <View
            key={way}
            style={[styles.stroke, stroke, { transform: [{ rotate: `${way * Math.atan2(down, across)}rad` }] }]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  stroke: { position: 'absolute' },
});
