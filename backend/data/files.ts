import { randomUUID } from 'node:crypto';

import type { FileRecord } from '@/api/types';

export type { Flag } from '@/api/types';

/**
 * Placeholders at the beginning of the addresses in the tables; each response gets the real origins instead. The random
 * id makes sure that no text typed by a parent is replaced.
 */
const randomId = randomUUID();
export const backendOrigin = `{backend ${randomId}}`;
export const filesOrigin = `${backendOrigin}/files`;
export const webOrigin = `{web ${randomId}}`;

/** A picture, video or document. */
export type FileRow = FileRecord;

export const fileNamesIn = (rows: unknown) =>
  JSON.stringify(rows)
    .split(`${filesOrigin}/`)
    .slice(1)
    .map((rest) => /^[\w.-]*/.exec(rest)![0]);
