import { useEffect, useEffectEvent, useState } from 'react';
import { Image, View, type ImageProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useWindow } from '@/platform/useWindow';

/** The space above a picture that is as high as the screen. */
const MARGIN = 60;

export type Size = { width: number; height: number };
type AutoHeightImageProps = Omit<ImageProps, 'width' | 'height'> &
  Partial<Size> & {
    /** The picture's original size, if it is already known: the picture then has its height at once. */
    own?: Size;
  };

/** The size in the original proportions for one given side; the original size if neither or both are given. */
function fit({ width, height }: Partial<Size>, own: Size): Size {
  if (width && !height) return { width, height: own.height * (width / own.width) };
  if (height && !width) return { width: own.width * (height / own.height), height };
  return own;
}

/** A picture from the server whose height follows from its proportions, up to the screen's height. */
export default function AutoHeightImage({ source, width, height, own, style, ...image }: AutoHeightImageProps) {
  const uri = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  const [size, setSize] = useState(own && fit({ width, height }, own));
  const { top, bottom } = useSafeAreaInsets();
  const maxHeight = useWindow().height - top - bottom - MARGIN;

  const measure = useEffectEvent(() => {
    let isCancelled = false;
    if (uri && !own)
      Image.getSize(
        uri,
        (w, h) => isCancelled || setSize(fit({ width, height }, { width: w, height: h })),
        () => undefined,
      );
    return () => {
      isCancelled = true;
    };
  });
  // Measured only once: later changes of the picture or of the given sides are ignored.
  useEffect(() => measure(), []);

  if (!uri) return <Image source={source} width={width} height={height} style={style} {...image} />;
  if (!size) return null;
  return (
    <View>
      <Image
        source={source}
        {...image}
        style={[{ width: size.width, height: Math.min(size.height, maxHeight) }, style]}
      />
    </View>
  );
}
