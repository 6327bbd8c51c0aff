import { randomUUID } from 'node:crypto';

import type { FileRecord } from '@/api/types';

export type { Flag } from '@/api/types';

/** Addresses in the tables begin with one of these, which nobody can type; the answer puts the real origin in their place. */
const mark = randomUUID();
export const backendOrigin = `{backend ${mark}}`;
export const filesOrigin = `${backendOrigin}/files`;
export const webOrigin = `{web ${mark}}`;

/** A picture, video or document, in the form in which every list hands it out. */
export type FileRow = FileRecord;

/** The names of all files that some rows mention. */
export const fileNamesIn = (rows: unknown) =>
  JSON.stringify(rows)
    .split(`${filesOrigin}/`)
    .slice(1)
    .map((rest) => /^[\w.-]*/.exec(rest)![0]);
