import type { FileRecord } from '@/api/types';

export type { Flag } from '@/api/types';

/** Addresses in the tables begin with one of these; the answer puts the real origin in their place. */
export const backendOrigin = '{backend}';
export const filesOrigin = `${backendOrigin}/files`;
export const webOrigin = '{web}';

/** A picture, video or document, in the form in which every list hands it out. */
export type FileRow = FileRecord;
