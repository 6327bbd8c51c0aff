import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';

import { refuse } from './errors';
import { readInput, recordsOf, type Upload } from './input';

/** There are no bindings when a test calls the backend in its own process. */
export type Env = { Bindings: Partial<HttpBindings> | undefined; Variables: { members: unknown } };

/** Photos of up to 100 MB together may be attached, and the other fields of the form need some room too. */
export const maxRequestSize = 101 * 1024 * 1024;

async function readForm(c: Context) {
  const values: Record<string, unknown> = {};
  const uploads = new Map<string, Upload[]>();
  // A form that breaks off can't be parsed.
  const form = await c.req.formData().catch(() => refuse());
  for (const [name, part] of form.entries()) {
    if (typeof part === 'string') {
      values[name] = part.replace(/\r\n/g, '\n'); // browsers send each line break as two characters
      continue;
    }
    const bytes = new Uint8Array(await part.arrayBuffer());
    uploads.set(name, [...(uploads.get(name) ?? []), { name: part.name, type: part.type, bytes }]);
  }
  return { values, uploads };
}

async function readJson(c: Context): Promise<unknown> {
  const text = await c.req.text();
  if (!text.trim()) return {};
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return refuse();
  }
}

/**
 * Reads the query and the body of a request; fields of the body replace those of the query. `list` reads a body that is
 * a JSON list, and `rawList` is that list for the log.
 */
export async function readRequest(c: Context) {
  const query: Record<string, unknown> = Object.fromEntries(
    Object.entries(c.req.queries()).map(([name, found]) => [name, name.endsWith('[]') ? found : found[0]]),
  );
  const isForm = c.req.header('Content-Type')?.startsWith('multipart/form-data');
  if (c.req.method === 'GET' || c.req.method === 'HEAD') return { input: readInput(query), list: () => refuse() };
  const { values, uploads } = isForm ? await readForm(c) : { values: await readJson(c), uploads: undefined };
  if (Array.isArray(values)) return { input: readInput(query), list: () => recordsOf(values), rawList: values };
  if (typeof values !== 'object') refuse();
  return { input: readInput({ ...query, ...values }, uploads), list: () => refuse() };
}
