import type { DownloadConfig, DownloadResponse } from './download';

export type { DownloadConfig, DownloadResponse } from './download';

export const cacheDirectory = '';

/**
 * Fetches what an address gives. A browser has no files to write: `path` is an address of the contents that holds
 * while the page is open, with the file's name behind its "#".
 */
export async function downloadFile(
  url: string,
  { path }: DownloadConfig = {},
  headers: Record<string, string> = {},
): Promise<DownloadResponse> {
  const answer = await fetch(url, { headers });
  if (!answer.ok) throw new Error(`${answer.status} ${answer.statusText}`);
  const contents = await answer.blob();
  if (!contents.size) throw 'Fail downloadFile';
  const name = (path ?? new URL(url, location.href).pathname).split('/').pop()!;
  return { path: `${URL.createObjectURL(contents)}#${name}` };
}
