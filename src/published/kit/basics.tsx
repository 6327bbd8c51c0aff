import { use, type ComponentProps, type ReactNode } from 'react';
import { Image, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Images } from '@/components/look/images';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { InsideText, Text } from '@/components/text/Text';

import { looks } from './looks';

// What every page is drawn with: styles of the theme by name, of which later ones win; `style` wins over all.

type StyleName = Exclude<keyof typeof AppTheme, 'colors' | 'font'> | keyof typeof textSize | keyof typeof looks;
export type Look = StyleName | false | undefined | readonly Look[];

function stylesOf(look: Look): StyleProp<object> {
  if (typeof look !== 'string') return look && look.map(stylesOf);
  if (look in textSize) return textSize[look as 'body'];
  return look in looks ? looks[look as 'tab'] : AppTheme[look as 'h1'];
}

type Drawn<Style> = { look?: Look; style?: StyleProp<Style>; children?: ReactNode };

/** A text; inside another one it changes only what it names. */
export function Words({ look, style, lines, children }: Drawn<TextStyle> & { lines?: number }) {
  const inside = use(InsideText);
  return (
    <Text numberOfLines={lines} style={[!inside && AppTheme.h3, stylesOf(look), style]}>
      {children}
    </Text>
  );
}

type BoxProps = Drawn<ViewStyle> & {
  /** Side by side, centred. */ row?: boolean;
  /** At both ends. */ spread?: boolean;
};

const layout = ({ look, style, row, spread }: BoxProps): StyleProp<ViewStyle> => [
  (row || spread) && { flexDirection: 'row', alignItems: 'center' },
  spread && { justifyContent: 'space-between' },
  stylesOf(look),
  style,
];

export const Box = (props: BoxProps) => <View style={layout(props)}>{props.children}</View>;

/** Dims while it is pressed and does nothing else. */
export const Tap = ({ label, reach, ...props }: BoxProps & { label?: string; /** Around it. */ reach?: number }) => (
  <Touchable aria-label={label} hitSlop={reach} style={layout(props)}>
    {props.children}
  </Touchable>
);

export type PictureName = Exclude<keyof typeof Images, 'size'>;
type PicProps = {
  name: PictureName;
  /** Instead of the picture's own. */
  size?: readonly [width: number, height: number];
  /** In degrees. */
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

/** A line across. */
export const Rule = ({
  color = colors.grayD,
  height = 1,
  style,
}: {
  color?: string;
  height?: number;
  style?: ViewStyle;
}) => <View style={[{ height, alignSelf: 'stretch', backgroundColor: color }, style]} />;

/** A short upright line between two texts. */
export const Bar = ({ color = colors.grayD as string, height = 11, gap = 8 }) => (
  <View style={{ width: 1, height, marginHorizontal: gap, backgroundColor: color }} />
);

/** Two crossing bars. */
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

/** A solid triangle. */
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
