import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';

import { Images } from '@/components/look/images';
import { colors } from '@/components/look/theme';

import { Box, Pic, type PictureName, Tap, Triangle, Words } from './basics';

type CardProps = {
  row?: boolean;
  /** Without the shadow. */ flat?: boolean;
  pressable?: boolean;
  style?: ViewStyle;
  children: ReactNode;
};

/** A white card with a thin frame, round corners and a soft shadow. */
export function Card({ row, flat, pressable, style, children }: CardProps) {
  const Frame = pressable ? Tap : Box;
  return (
    <Frame
      row={row}
      style={[
        { padding: 16, borderWidth: 1, borderColor: colors.grayE, borderRadius: 6, backgroundColor: 'white' },
        !flat && { boxShadow: '0 0 8px rgba(0, 0, 0, 0.08)' },
        style,
      ]}
    >
      {children}
    </Frame>
  );
}

type PhotoProps = {
  size?: number;
  name?: PictureName;
  /** Adds a play icon: there is a video of the teacher. */ play?: boolean;
  /** Makes the photo and the play icon buttons. */ pressable?: boolean;
};

/** A round photo. */
export function Photo({ size = 60, name = 'sample04', play, pressable }: PhotoProps) {
  const Frame = pressable ? Tap : Box;
  const logo = name === 'logo';
  return (
    <Box style={{ width: size, height: size }}>
      <Frame
        look={['center', 'bgGrayF']}
        style={{ width: size, height: size, overflow: 'hidden', borderRadius: size / 2 }}
      >
        <Pic name={name} size={logo ? [size * 0.785, size * 0.24] : [size, size]} />
      </Frame>
      {play && (
        <Frame
          label="재생"
          look={['center', 'bgMain']}
          style={{
            position: 'absolute',
            right: -4,
            bottom: 0,
            width: 24,
            height: 24,
            borderWidth: 1,
            borderColor: 'white',
            borderRadius: 12,
          }}
        >
          <Triangle color="white" size={4} turn={-90} />
        </Frame>
      )}
    </Box>
  );
}

/** A teacher's nickname and real name. */
export const TeacherName = ({ nick = '콩콩쌤', name = '이하나' }: { nick?: string; name?: string }) => (
  <Box row style={{ alignItems: 'flex-end', gap: 6 }}>
    <Words look="h2n">{nick}</Words>
    <Words look={['font12', 'textGray8']}>{name}</Words>
  </Box>
);

/** A framed square picture. */
export const Frame = ({ name, children }: { name: PictureName; children?: ReactNode }) => (
  <Box look="center" style={{ width: 90, height: 90, overflow: 'hidden', borderWidth: 1, borderColor: colors.grayE }}>
    <Pic name={name} />
    {children}
  </Box>
);

type DiscProps = {
  name: PictureName;
  size?: number;
  picture?: readonly [number, number];
  top?: number;
  /** The distance from the right edge, for pictures that aren't centred. */ right?: number;
  color?: string;
};

/** A picture in a coloured circle, which cuts it off at the bottom. */
export const RoundPicture = ({ name, size = 112, picture, top = 12.5, right, color = colors.grayF }: DiscProps) => (
  <Box
    style={{
      width: size,
      height: size,
      alignItems: 'center',
      overflow: 'hidden',
      paddingTop: top,
      borderRadius: size / 2,
      backgroundColor: color,
    }}
  >
    <Pic name={name} size={picture} style={right !== undefined && { alignSelf: 'flex-end', marginRight: right }} />
  </Box>
);

/** A picture and a text for an empty list. */
export const EmptyList = ({ style, children }: { style?: ViewStyle; children: ReactNode }) => (
  <Box style={[{ alignItems: 'center', gap: 16, paddingVertical: 50, backgroundColor: 'white' }, style]}>
    <RoundPicture name="img_noList" right={7.8} />
    <Words look="large" style={{ textAlign: 'center' }}>
      {children}
    </Words>
  </Box>
);

/** The company's reply below a review. */
export const Reply = ({ text, date }: { text: string; date: string }) => (
  <Box row look="bgGrayF" style={{ alignItems: 'flex-start', gap: 20, marginTop: 20, padding: 20, borderRadius: 10 }}>
    <RoundPicture name="img_character_p" size={76} picture={[56, 78]} top={15} color="white" />
    <Box style={{ flex: 1, gap: 15 }}>
      <Words style={{ lineHeight: 21 }}>{text}</Words>
      <Words look="textGray8">{date}</Words>
    </Box>
  </Box>
);

/** A picture of full width. */
export const WidePicture = ({ name }: { name: Exclude<PictureName, 'circle'> }) => {
  const { width, height } = (Images.size as Record<string, { width: number; height: number }>)[name]!;
  return (
    <Pic name={name} style={{ width: '100%', height: 'auto', aspectRatio: width / height, resizeMode: 'cover' }} />
  );
};
