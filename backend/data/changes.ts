import { randomBytes } from 'node:crypto';

import type { Input, Upload } from '../input';

import { filesOrigin, type FileRow, type Flag } from './files';
import { db, nextNo } from './tables';

/** Stores uploaded files and returns their records, to be added to the article, review or child that they belong to. */
export const storeUploads = (uploads: Upload[]): FileRow[] =>
  uploads.map(({ name, type, bytes }) => {
    const fileNo = nextNo();
    const ending = /\.([a-z0-9]{1,5})$/i.exec(name)?.[1] ?? type.split('/')[1]?.replace(/\W.*/, '') ?? 'bin';
    // Files are loaded without a token, so nobody may be able to guess the address of another member's photo.
    const stored = `upload-${fileNo}-${randomBytes(12).toString('hex')}.${ending.toLowerCase()}`;
    const fileUrl = `${filesOrigin}/${stored}`;
    const cntntsTy = type.startsWith('video/') ? 'M' : 'I';
    const file: FileRow = { fileNo, fileUrl, imagePath: fileUrl, thumbUrl: fileUrl, cntntsTy };
    db.files.push(file);
    db.uploads.set(stored, bytes);
    return file;
  });

/** The files of a record without those that the form deletes. */
export function remainingFiles(list: FileRow[], input: Input) {
  const dropped = input.texts('delFileNoList');
  return list.filter((file) => !dropped.includes(String(file.fileNo)));
}

export function countMissionStep(mberNo: number, misnId: string) {
  const result = db.missionResults.find((known) => known.mberNo === mberNo && known.misnId === misnId);
  if (result) result.userIngCnt += 1;
  else db.missionResults.push({ mberNo, misnId, userIngCnt: 1 });
}

/** Saves a member's answer to a term, for herself or for one of her children. */
export function setConsent(mberNo: number, agreeManageNo: number, agreeAt: Flag, chldrnNo = 0) {
  const known = db.consents.find(
    (consent) => consent.mberNo === mberNo && consent.agreeManageNo === agreeManageNo && consent.chldrnNo === chldrnNo,
  );
  if (known) known.agreeAt = agreeAt;
  else db.consents.push({ mberNo, agreeManageNo, chldrnNo, agreeAt });
}
