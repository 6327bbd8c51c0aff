import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { colors } from '@/components/look/theme';

import { DrawPoint } from './DrawPoint';

type PlayProps = {
  style?: StyleProp<ViewStyle>;
  size?: number;
  triangle?: { width?: number; height?: number; round?: number };
};

/** The round badge on a picture that has a video. */
export function Play({ style, size = 24, triangle: { width = 9, height = 10, round = 2 } = {} }: PlayProps) {
  const edge = round / 2;
  return (
    <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }, style]}>
      <Svg width={width} height={height} style={styles.triangle}>
        <Path
          d={DrawPoint(
            [
              [edge, edge],
              [edge, height - edge],
              [width - edge, height / 2],
            ],
            true,
          )}
          fill={colors.white}
          stroke={colors.white}
          strokeWidth={round}
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.main,
  },
  triangle: { left: 2 },
});
