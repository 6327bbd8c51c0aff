/** The last part of a path, with "_" in place of the characters that have a special meaning in file names. */
export const safeFileName = (path: string) =>
  path
    .split(/[/\\]/)
    .pop()!
    .replace(/[#?%:*"<>|]|^\.+$/g, '_');

/** The decoded file name at the end of an address. */
export function nameInAddress(address: string) {
  const name = address.split(/[?#]/)[0]!.split('/').pop()!;
  try {
    return safeFileName(decodeURIComponent(name));
  } catch {
    return safeFileName(name); // a "%" of the name itself, which isn't encoded
  }
}
