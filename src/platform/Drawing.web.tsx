import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

import type { DrawingProps } from './Drawing';

const fits: Record<string, CSSProperties['objectFit']> = { contain: 'contain', stretch: 'fill' };

export function Drawing({ source, style }: DrawingProps) {
  const { resizeMode = 'cover', ...place } = StyleSheet.flatten([style]);
  const { uri } = source as { uri: string };
  return (
    <img
      src={uri}
      alt=""
      draggable={false}
      style={{ position: 'relative', ...place, objectFit: fits[resizeMode] ?? 'cover' } as CSSProperties}
    />
  );
}
