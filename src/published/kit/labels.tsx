import type { ReactNode } from 'react';
import { View } from 'react-native';

import AppTheme, { colors } from '@/components/look/theme';

import { Words } from './basics';

const flags = {
  tint: [AppTheme.btnActive.backgroundColor, colors.main],
  main: [colors.main, colors.white],
  best: [AppTheme.flagBest.backgroundColor, colors.white],
  premium: [AppTheme.flagPremium.backgroundColor, colors.white],
  new: [AppTheme.flagNew.backgroundColor, colors.white],
  green: ['#54bd80', colors.white],
  blue: ['#3790cd', colors.white],
  gray: [colors.grayF, colors.gray8],
  ended: [colors.grayE, colors.grayA],
} as const;

/** A small coloured label. */
export function Flag({
  kind = 'tint',
  round,
  children,
}: {
  kind?: keyof typeof flags;
  round?: boolean;
  children: ReactNode;
}) {
  const [backgroundColor, color] = flags[kind];
  return (
    <View
      style={{
        alignSelf: 'flex-start',
        minHeight: 19,
        justifyContent: 'center',
        paddingHorizontal: 7,
        borderRadius: round ? 4 : 0,
        borderWidth: kind === 'ended' ? 1 : 0,
        borderColor: colors.grayD,
        backgroundColor,
      }}
    >
      <Words look="h5" style={{ color }}>
        {children}
      </Words>
    </View>
  );
}

/** An outlined label. */
export const Chip = ({ children }: { children: ReactNode }) => (
  <View style={{ paddingHorizontal: 7, paddingVertical: 3, borderWidth: 1, borderColor: colors.main, borderRadius: 6 }}>
    <Words look={['h5', 'textMain']}>{children}</Words>
  </View>
);

/** The subjects that a teacher teaches. */
export const Subjects = ({ names = ['음악', '미술'] }: { names?: readonly string[] }) => (
  <View style={{ flexDirection: 'row', gap: 4 }}>
    {names.map((name) => (
      <Chip key={name}>{name}</Chip>
    ))}
  </View>
);

type CountProps = { color?: string; size?: number; bold?: boolean; children: ReactNode };

/** A number in a small circle. */
export const Count = ({ color = colors.black as string, size = 10, bold, children }: CountProps) => (
  <View
    style={{
      minWidth: 17,
      height: 17,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 4,
      borderRadius: 9,
      backgroundColor: color,
    }}
  >
    <Words look={bold ? ['bold', 'textWhite'] : 'textWhite'} style={{ fontSize: size }}>
      {children}
    </Words>
  </View>
);

export const NewMark = ({ bold }: { bold?: boolean }) => (
  <Count color={colors.Red} bold={bold}>
    N
  </Count>
);

export const Dot = ({ color = colors.grayA as string, size = 4 }) => (
  <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: color }} />
);

/** A dot for each page, with the first one highlighted. `long` stretches that dot. */
export function PageDots({
  count = 5,
  size = 6,
  long = false,
  gap = 8,
  style,
}: {
  count?: number;
  size?: number;
  long?: boolean;
  gap?: number;
  style?: object;
}) {
  return (
    <View style={[{ flexDirection: 'row', justifyContent: 'center', gap }, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={{
            width: long && index === 0 ? size * 3 : size,
            height: size,
            borderRadius: size / 2,
            backgroundColor: index ? 'rgba(17,17,17,0.4)' : colors.black,
          }}
        />
      ))}
    </View>
  );
}
