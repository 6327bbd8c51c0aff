/** Saves a file that `downloadFile` has loaded into memory among the browser's downloads. */
export function saveFile(path: string, name: string) {
  const link = document.createElement('a');
  link.href = path;
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(path.split('#')[0]!), 60_000);
}
