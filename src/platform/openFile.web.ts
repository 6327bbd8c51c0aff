import { saveFile } from './saveFile.web';

/** Passes a downloaded file to the browser, which saves or shows it, as its settings say. */
export const openFile = async (path: string, _type?: string) => saveFile(path, path.split('#').pop()!);
