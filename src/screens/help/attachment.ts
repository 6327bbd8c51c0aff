import type { NoticeDetailRecord } from '@/api/common';
import { MimeTypes } from '@/base/constants';
import { plainName } from '@/base/plainName';
import { getExtensionOfFilename } from '@/base/utils';
import { cacheDirectory, downloadFile } from '@/platform/download';
import { openFile } from '@/platform/openFile';

export type Attachment = Omit<NonNullable<NoticeDetailRecord['fileList']>[number], 'orgFileNm'> & {
  orgFileNm?: string;
};

/** The name to keep a file under, right in the folder of the cache. Names keep their own extension too. */
export function storedName({ orgFileNm, filePath = '' }: Omit<Attachment, 'fileNo'>) {
  const extension = getExtensionOfFilename(orgFileNm ?? '');
  return [plainName(orgFileNm ?? filePath), extension].filter(Boolean).join('.');
}

/** Fetches the file and hands it to the system; rejects when it isn't there. */
export async function openAttachment(file: Attachment) {
  const { orgFileNm, filePath } = file;
  if (!filePath) throw new Error('No file');
  const { path } = await downloadFile(filePath, { path: `${cacheDirectory}/${storedName(file)}` });
  await openFile(path, MimeTypes[getExtensionOfFilename(orgFileNm ?? '') || 'application']);
}
