export type Flag = 'Y' | 'N';

/** Addresses in the tables begin with one of these; the answer puts the real origin in their place. */
export const backendOrigin = '{backend}';
export const filesOrigin = `${backendOrigin}/files`;
export const webOrigin = '{web}';

/** A picture, video or document, in the form in which every list hands it out. */
export type FileRow = {
  fileNo: number;
  fileUrl: string;
  /** The same address: some screens read this name. */
  imagePath: string;
  thumbUrl: string;
  /** "M" for a video. */
  cntntsTy: 'I' | 'M';
  /** Absent when the size is unknown. */
  fileWidth?: number;
  fileHeight?: number;
};
