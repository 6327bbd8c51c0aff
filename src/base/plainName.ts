/** The last part of a path, without what would mean something else in the name of a file. */
export const plainName = (path: string) =>
  path
    .split(/[/\\]/)
    .pop()!
    .replace(/[#?%:*"<>|]|^\.+$/g, '_');

/** The name of the file that an address leads to, as people read it. */
export function nameInAddress(address: string) {
  const name = address.split(/[?#]/)[0]!.split('/').pop()!;
  try {
    return plainName(decodeURIComponent(name));
  } catch {
    return plainName(name); // not encoded
  }
}
