const secret = /token|password|passwd|pwd|authorization|secret|authno|resstamp/i;
const HIDDEN = '•••';

/** What may be seen of a member of a record: tokens, passwords and codes stay hidden, in JSON texts too. */
export function seen(name: string, value: unknown): unknown {
  if (typeof value === 'object') return value instanceof Date ? value.toJSON() : value;
  if (value && secret.test(name)) return HIDDEN;
  if (typeof value !== 'string' || !/^\s*[[{]/.test(value)) return value;
  try {
    return JSON.stringify(JSON.parse(value, seen));
  } catch {
    return value;
  }
}

/** An error keeps what it says out of its members. */
export const opened = (value: object) =>
  value instanceof Error
    ? { name: value.name, message: value.message, stack: value.stack, ...(value as object) }
    : value;

/** As JSON text; what a record holds a second time, or can't be written, is left out. */
export function textOf(value: unknown, indent?: number | string) {
  const above = new Set<unknown>();
  const text = JSON.stringify(
    value,
    (name, part: unknown) => {
      if (typeof part === 'object' && part !== null) {
        if (above.has(part)) return undefined;
        above.add(part);
        return opened(part);
      }
      return seen(name, part);
    },
    indent,
  ) as string | undefined;
  return text ?? String(value);
}
