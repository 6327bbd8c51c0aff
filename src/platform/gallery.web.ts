import { downloadFile } from './download.web';
import { saveFile } from './saveFile.web';

/** Fetches a picture and saves it among the browser's downloads under the given name; gives its address. */
export async function savePicture(url: string, name: string): Promise<string> {
  const { path } = await downloadFile(url, { path: name });
  saveFile(path, name);
  return path;
}
