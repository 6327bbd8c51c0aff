import type { CSSProperties } from 'react';

import type { PictureProps } from './Picture';

const place: CSSProperties = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' };
const fits = { contain: { ...place, objectFit: 'contain' }, cover: { ...place, objectFit: 'cover' } } as const;

export const Picture = ({ uri, fit = 'contain' }: PictureProps) =>
  uri ? <img key={uri} src={uri} alt="" decoding="async" draggable={false} style={fits[fit]} /> : null;
