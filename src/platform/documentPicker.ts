import { getDocumentAsync } from 'expo-document-picker';

import type { UploadFile } from '@/base/uploadFile';

/** Lets the member choose any files of the phone; none when the member cancels. */
export async function pickDocuments(): Promise<UploadFile[]> {
  const { assets } = await getDocumentAsync({ multiple: true });
  return (assets ?? []).map(({ name, mimeType = '', uri, size }) => ({ name, type: mimeType, uri, size }));
}
