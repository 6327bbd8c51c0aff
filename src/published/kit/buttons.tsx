import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { colors } from '@/components/look/theme';

import { Box, Tap, Words, type Look } from './basics';

const kinds = {
  black: ['bgBlack', 'textWhite'],
  main: ['bgMain', 'textWhite'],
  border: ['btnBorder', 'textBlack'],
  borderG: ['btnBorderG', 'textBlack'],
  disable: ['btnDisable', 'textGray8'],
} as const;

type FullButtonProps = { kind?: keyof typeof kinds; label?: string; style?: ViewStyle; children?: ReactNode };

/** A button of full width. */
export function FullButton({ kind = 'black', label, style, children }: FullButtonProps) {
  const [ground, text] = kinds[kind];
  return (
    <Tap look={['btnFull', ground]} style={[{ flexDirection: 'row', gap: 8 }, style]}>
      {!!label && <Words look={['btnFullText', text]}>{label}</Words>}
      {children}
    </Tap>
  );
}

/** A grey and a black button side by side. */
export const ButtonPair = ({
  labels,
  shares = [1, 2],
}: {
  labels: readonly [string, string];
  shares?: readonly [number, number];
}) => (
  <Box row>
    {labels.map((label, index) => (
      <Tap key={label} look={['btnFull', index ? 'bgBlack' : 'btnDisable']} style={{ flex: shares[index] }}>
        <Words look={['btnFullText', index > 0 && 'textWhite']}>{label}</Words>
      </Tap>
    ))}
  </Box>
);

type SmallButtonsProps = {
  labels: readonly string[];
  /** The width of each button; by default they share the row equally. */
  width?: ViewStyle['width'];
  color?: string;
  border?: string;
  /** The colour of the last button. */
  lastColor?: string;
  round?: boolean;
};

/** Outlined buttons side by side. */
export const SmallButtons = ({
  labels,
  width,
  color = colors.gray8,
  border = colors.grayD,
  lastColor,
  round,
}: SmallButtonsProps) => (
  <Box row style={{ gap: 6, marginTop: 14 }}>
    {labels.map((label, index) => {
      const own = index === labels.length - 1 ? lastColor : undefined;
      return (
        <Tap
          key={label}
          look="center"
          style={[
            { height: 40, borderWidth: 1, borderColor: own ?? border, borderRadius: round ? 6 : 0 },
            width === undefined ? { flex: 1 } : { width },
          ]}
        >
          <Words look="h4" style={{ color: own ?? color }}>
            {label}
          </Words>
        </Tap>
      );
    })}
  </Box>
);

type LinkProps = { look?: Look; style?: ViewStyle; reach?: number; children: ReactNode };

/** An underlined text that can be pressed. */
export const Link = ({ look = 'textGray8', style, reach, children }: LinkProps) => (
  <Tap style={style} reach={reach}>
    <Words look={[look, 'textUnderline']}>{children}</Words>
  </Tap>
);
