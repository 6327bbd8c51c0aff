import { randomBytes } from 'node:crypto';

import type { Input, Upload } from '../input';

import { filesOrigin, type FileRow } from './files';
import { get, remove } from './helpers';
import type { MemberRow } from './members';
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

/** Reads the answers to terms from a form; refuses those to other terms than `terms`. */
export const consentsOf = (input: Input, terms = db.terms) =>
  input.records('stplatSvoList').map((answer) => ({
    ...get(terms, 'agreeManageNo', answer.text('agreeManageNo')),
    agreeAt: answer.flag('agreeAt'),
  }));

/** Saves a member's answers to terms, for herself or for one of her children. The newest answer is the last row. */
export function saveConsents({ mberNo }: MemberRow, answers: ReturnType<typeof consentsOf>, chldrnNo = 0) {
  for (const { agreeManageNo, agreeAt } of answers) {
    remove(
      db.consents,
      (old) => old.mberNo === mberNo && old.agreeManageNo === agreeManageNo && old.chldrnNo === chldrnNo,
    );
    db.consents.push({ mberNo, agreeManageNo, chldrnNo, agreeAt });
  }
}
