/** Writes a value as a literal for an inline script. No text in it can end the literal, its line or the script. */
export const scriptLiteral = (value: unknown) =>
  String(JSON.stringify(value)).replace(
    /[<\u2028\u2029]/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
