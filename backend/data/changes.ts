import { randomBytes } from 'node:crypto';

import type { Input, Upload } from '../input';

import { filesOrigin, type FileRow, type Flag } from './files';
import { db, nextNo } from './tables';

/** Stores uploaded files; the records go into the list of whatever they belong to. */
export const keepFiles = (uploads: Upload[]): FileRow[] =>
  uploads.map(({ name, type, bytes }) => {
    const fileNo = nextNo();
    const ending = /\.([a-z0-9]{1,5})$/i.exec(name)?.[1] ?? type.split('/')[1]?.replace(/\W.*/, '') ?? 'bin';
    // Pictures are loaded without a token, so nobody may guess the address of another member's.
    const stored = `upload-${fileNo}-${randomBytes(12).toString('hex')}.${ending.toLowerCase()}`;
    const fileUrl = `${filesOrigin}/${stored}`;
    const cntntsTy = type.startsWith('video/') ? 'M' : 'I';
    const file: FileRow = { fileNo, fileUrl, imagePath: fileUrl, thumbUrl: fileUrl, cntntsTy };
    db.files.push(file);
    db.uploads.set(stored, bytes);
    return file;
  });

/** A record's own files without those that a form takes away. */
export function remainingFiles(list: FileRow[], input: Input) {
  const dropped = input.texts('delFileNoList');
  return list.filter((file) => !dropped.includes(String(file.fileNo)));
}

/** One more step of a mission. */
export function stepMission(mberNo: number, misnId: string) {
  const result = db.missionResults.find((known) => known.mberNo === mberNo && known.misnId === misnId);
  if (result) result.userIngCnt += 1;
  else db.missionResults.push({ mberNo, misnId, userIngCnt: 1 });
}

/** A member's answer to a term, for himself or for one of his children. */
export function setConsent(mberNo: number, agreeManageNo: number, agreeAt: Flag, chldrnNo = 0) {
  const known = db.consents.find(
    (consent) => consent.mberNo === mberNo && consent.agreeManageNo === agreeManageNo && consent.chldrnNo === chldrnNo,
  );
  if (known) known.agreeAt = agreeAt;
  else db.consents.push({ mberNo, agreeManageNo, chldrnNo, agreeAt });
}
