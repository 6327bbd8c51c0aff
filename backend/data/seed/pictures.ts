import { filesOrigin, type FileRow } from '../files';

const shapes = {
  landscape: [800, 600],
  portrait: [600, 800],
  square: [800, 800],
  wide: [1200, 400],
  tall: [600, 2400],
} as const;

let files: FileRow[] = [];

/** Starts a new table, which the functions below fill. */
export const newFileTable = (): FileRow[] => (files = []);

function addFile(name: string, cntntsTy: 'I' | 'M', size: { fileWidth?: number; fileHeight?: number }) {
  const fileUrl = `${filesOrigin}/${name}`;
  const thumbUrl = cntntsTy === 'M' ? fileUrl.replace(/\.\w+$/, '.png') : fileUrl;
  const file: FileRow = { fileNo: files.length + 1, fileUrl, imagePath: fileUrl, thumbUrl, cntntsTy, ...size };
  files.push(file);
  return file;
}

/** `picture('place-101-1')` is served as "/files/place-101-1.png". */
export function picture(name: string, shape: keyof typeof shapes = 'landscape') {
  const [fileWidth, fileHeight] = shapes[shape];
  return addFile(`${name}.png`, 'I', { fileWidth, fileHeight });
}

export const pictureOfUnknownSize = (name: string) => addFile(`${name}.png`, 'I', {});

export const video = (name: string) => addFile(`${name}.mp4`, 'M', { fileWidth: 640, fileHeight: 360 });

/** `pictures('place-101', 3)`: the names end in "-1" to "-3". */
export const pictures = (name: string, count: number, shape?: keyof typeof shapes) =>
  Array.from({ length: count }, (_, i) => picture(`${name}-${i + 1}`, shape));
