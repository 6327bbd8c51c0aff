import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export type DrawingProps = {
  source: ImageSourcePropType;
  /** Its place and size, and how it fills them. */
  style: StyleProp<Pick<ImageStyle, 'position' | 'top' | 'left' | 'width' | 'height' | 'resizeMode'>>;
};

/** A small picture that comes with the application, for controls that are on every screen. */
export const Drawing = (props: DrawingProps) => <Image {...props} />;
