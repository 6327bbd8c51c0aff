const secret = /token|password|passwd|pwd|authorization|secret|authno|resstamp/i;
const HIDDEN = '•••';

/** Hides the value if its name says that it is a token, password or code. Looks into JSON texts, too. */
export function hideSecret(name: string, value: unknown): unknown {
  if (typeof value === 'object') return value instanceof Date ? value.toJSON() : value;
  if (value && secret.test(name)) return HIDDEN;
  if (typeof value !== 'string' || !/^\s*[[{]/.test(value)) return value;
  try {
    return JSON.stringify(JSON.parse(value, hideSecret));
  } catch {
    return value;
  }
}

/** Makes an error's name, message and stack enumerable, so that they are shown with its other members. */
export const withErrorDetails = (value: object) =>
  value instanceof Error
    ? { name: value.name, message: value.message, stack: value.stack, ...(value as object) }
    : value;

/** The value as JSON text, without secrets. An object that occurs a second time is left out, which ends cycles. */
export function toSafeText(value: unknown, indent?: number | string) {
  const visited = new Set<unknown>();
  const text = JSON.stringify(
    value,
    (name, part: unknown) => {
      if (typeof part === 'object' && part !== null) {
        if (visited.has(part)) return undefined;
        visited.add(part);
        return withErrorDetails(part);
      }
      return hideSecret(name, part);
    },
    indent,
  ) as string | undefined;
  return text ?? String(value);
}
