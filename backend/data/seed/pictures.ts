import { filesOrigin, type FileRow } from '../files';

const shapes = {
  landscape: [800, 600],
  portrait: [600, 800],
  square: [800, 800],
  wide: [1200, 400],
  tall: [600, 2400],
} as const;

let files: FileRow[] = [];

/** The table that the seed's files gather in. */
export const startFiles = (): FileRow[] => (files = []);

function keep(name: string, cntntsTy: 'I' | 'M', size: { fileWidth?: number; fileHeight?: number }) {
  const fileUrl = `${filesOrigin}/${name}`;
  const thumbUrl = cntntsTy === 'M' ? fileUrl.replace(/\.\w+$/, '.png') : fileUrl;
  const file: FileRow = { fileNo: files.length + 1, fileUrl, imagePath: fileUrl, thumbUrl, cntntsTy, ...size };
  files.push(file);
  return file;
}

/** `picture('place-101-1')` is served as "/files/place-101-1.png". */
export function picture(name: string, shape: keyof typeof shapes = 'landscape') {
  const [fileWidth, fileHeight] = shapes[shape];
  return keep(`${name}.png`, 'I', { fileWidth, fileHeight });
}

export const pictureOfUnknownSize = (name: string) => keep(`${name}.png`, 'I', {});

export const video = (name: string) => keep(`${name}.mp4`, 'M', { fileWidth: 640, fileHeight: 360 });

/** `pictures('place-101', 3)`: the names end in "-1" to "-3". */
export const pictures = (name: string, count: number, shape?: keyof typeof shapes) =>
  Array.from({ length: count }, (_, i) => picture(`${name}-${i + 1}`, shape));
