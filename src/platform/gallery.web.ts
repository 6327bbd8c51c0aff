import { downloadFile } from './download.web';
import { saveFile } from './saveFile.web';

/** Downloads a picture under the given name; returns its address. */
export async function savePicture(url: string, name: string): Promise<string> {
  const { path } = await downloadFile(url, { path: name });
  saveFile(path, name);
  return path;
}
