import type { UploadFile } from '@/base/uploadFile';

import { blobAddress, chooseFiles } from './chooseFiles.web';

/** Lets the member choose any files; none when the member cancels. */
export async function pickDocuments(): Promise<UploadFile[]> {
  const files = await chooseFiles({ multiple: true });
  return files.map((file) => ({
    name: file.name,
    type: file.type,
    uri: blobAddress(file, file.name),
    size: file.size,
    file,
  }));
}
