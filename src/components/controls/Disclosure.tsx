import { View, type StyleProp, type ViewStyle } from 'react-native';

const angles = { right: '0deg', down: '90deg', left: '180deg', up: '270deg' } as const;

type DisclosureProps = {
  color?: string;
  direction?: keyof typeof angles;
  width?: number;
  height?: number;
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
};

/** A chevron drawn from two bars. */
export default function Disclosure({
  color = '#ccc',
  direction = 'right',
  width = 6,
  height = 12,
  borderWidth = 2,
  style,
}: DisclosureProps) {
  const side = 1.5 * Math.max(width, height);
  const inset = width / 2 - borderWidth / 4;
  const bar: ViewStyle = {
    position: 'absolute',
    left: -borderWidth,
    width: Math.hypot((height - borderWidth) / 2, width),
    height: borderWidth,
    borderRadius: borderWidth / 2,
    backgroundColor: color,
  };
  return (
    <View style={[{ width: side, height: side, alignItems: 'center', justifyContent: 'center' }, style]}>
      <View
        style={{
          width: height,
          height,
          transform: [{ rotate: angles[direction] }, { translateX: height / 4 }],
        }}
      >
        <View style={[bar, { top: inset, transform: [{ rotate: '45deg' }] }]} />
        <View style={[bar, { bottom: inset, transform: [{ rotate: '-45deg' }] }]} />
      </View>
    </View>
  );
}
