import { downloadFile } from './download.web';

/** Fetches a picture and saves it among the browser's downloads under the given name; gives its address. */
export async function savePicture(url: string, name: string): Promise<string> {
  const { path } = await downloadFile(url, { path: name });
  const link = document.createElement('a');
  link.href = path;
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(path.split('#')[0]!), 60_000);
  return path;
}
