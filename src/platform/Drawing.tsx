import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export type DrawingProps = {
  source: ImageSourcePropType;
  /** Its place and size, and how it fills them. */
  style: StyleProp<Pick<ImageStyle, 'position' | 'top' | 'left' | 'width' | 'height' | 'resizeMode'>>;
};

/** A small picture of the application itself, for what is on every screen. */
export const Drawing = (props: DrawingProps) => <Image {...props} />;
