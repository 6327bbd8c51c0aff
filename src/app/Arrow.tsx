import { View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Polyline } from 'react-native-svg';

import { colors } from '@/components/theme';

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
  const points = [size - end, end, 2 * inset, side / 2, size - end, side - end];
  const round = isRound ? 'round' : undefined;
  return (
    <View style={[style, { width: side, height: side, alignItems: 'center', justifyContent: 'center' }]}>
      <Svg width={size} height={side} style={{ transform: [{ rotate: direction }] }}>
        <Polyline
          points={points}
          fill="none"
          stroke={color}
          strokeWidth={thick}
          strokeLinejoin={round}
          strokeLinecap={round}
        />
      </Svg>
    </View>
  );
}
