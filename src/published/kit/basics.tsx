import { use, type ComponentProps, type ReactNode } from 'react';
import { Image, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Images } from '@/components/look/images';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { InsideText, Text } from '@/components/text/Text';

import { looks } from './looks';

// The elements of every page. `look` names styles of the theme; later ones override earlier ones, and `style` all of them.

type StyleName = Exclude<keyof typeof AppTheme, 'colors' | 'font'> | keyof typeof textSize | keyof typeof looks;
export type Look = StyleName | false | undefined | readonly Look[];

function stylesOf(look: Look): StyleProp<object> {
  if (typeof look !== 'string') return look && look.map(stylesOf);
  if (look in textSize) return textSize[look as 'body'];
  return look in looks ? looks[look as 'tab'] : AppTheme[look as 'h1'];
}

type Drawn<Style> = { look?: Look; style?: StyleProp<Style>; children?: ReactNode };

/** A text. Inside another one it inherits every style that it doesn't set. */
export function Words({ look, style, lines, children }: Drawn<TextStyle> & { lines?: number }) {
  const inside = use(InsideText);
  return (
    <Text numberOfLines={lines} style={[!inside && AppTheme.h3, stylesOf(look), style]}>
      {children}
    </Text>
  );
}

type BoxProps = Drawn<ViewStyle> & {
  /** Places the children side by side. */ row?: boolean;
  /** A row with the free space between the children. */ spread?: boolean;
};

const layout = ({ look, style, row, spread }: BoxProps): StyleProp<ViewStyle> => [
  (row || spread) && { flexDirection: 'row', alignItems: 'center' },
  spread && { justifyContent: 'space-between' },
  stylesOf(look),
  style,
];

export const Box = (props: BoxProps) => <View style={layout(props)}>{props.children}</View>;

/** Looks like a button: dims while it is pressed, but does nothing. */
export const Tap = ({
  label,
  reach,
  ...props
}: BoxProps & { label?: string; /** The touch area around it. */ reach?: number }) => (
  <Touchable aria-label={label} hitSlop={reach} style={layout(props)}>
    {props.children}
  </Touchable>
);

export type PictureName = Exclude<keyof typeof Images, 'size'>;
type PicProps = {
  name: PictureName;
  /** Replaces the picture's own size. */
  size?: readonly [width: number, height: number];
  /** Rotation in degrees. */
  turn?: number;
  style?: ComponentProps<typeof Image>['style'];
};

export function Pic({ name, size, turn, style }: PicProps) {
  const own = (Images.size as Partial<Record<PictureName, object>>)[name];
  return (
    <Image
      source={Images[name]}
      style={[
        own,
        size && { width: size[0], height: size[1] },
        turn !== undefined && { transform: [{ rotate: `${turn}deg` }] },
        style,
      ]}
    />
  );
}

/** A horizontal line. */
export const HorizontalLine = ({
  color = colors.grayD,
  height = 1,
  style,
}: {
  color?: string;
  height?: number;
  style?: ViewStyle;
}) => <View style={[{ height, alignSelf: 'stretch', backgroundColor: color }, style]} />;

/** A short vertical line between two texts. */
export const VerticalLine = ({ color = colors.grayD as string, height = 11, gap = 8 }) => (
  <View style={{ width: 1, height, marginHorizontal: gap, backgroundColor: color }} />
);

/** A plus sign, or a minus sign. */
export function PlusSign({ size = 11, color = colors.black as string, thickness = 2, minus = false }) {
  const bar: ViewStyle = {
    position: 'absolute',
    width: size,
    height: thickness,
    borderRadius: thickness / 2,
    backgroundColor: color,
  };
  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      <View style={bar} />
      {!minus && <View style={[bar, { transform: [{ rotate: '90deg' }] }]} />}
    </View>
  );
}

/** A filled triangle, which points down unless it is turned. */
export function Triangle({ color = colors.black as string, size = 5, turn = 0 }) {
  return (
    <View
      style={{
        borderLeftWidth: size,
        borderRightWidth: size,
        borderTopWidth: size * 1.2,
        borderLeftColor: 'transparent',
        borderRightColor: 'transparent',
        borderTopColor: color,
        transform: [{ rotate: `${turn}deg` }],
      }}
    />
  );
}
