import { saveFile } from './saveFile.web';

/** Hands a downloaded file to the browser, which keeps it or shows it as its user has settled. */
export const openFile = async (path: string, _type?: string) => saveFile(path, path.split('#').pop()!);
