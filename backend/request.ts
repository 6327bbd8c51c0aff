import type { HttpBindings } from '@hono/node-server';
import type { Context } from 'hono';

import { refuse } from './errors';
import { readInput, recordsOf, type Upload } from './input';

/** The bindings are absent when a test calls the application in its own process. */
export type Env = { Bindings: Partial<HttpBindings> | undefined; Variables: { members: unknown } };

/** Photos of 100 MB in all may be attached, with some room for the rest of the form. */
export const largestRequest = 101 * 1024 * 1024;

async function readForm(c: Context) {
  const values: Record<string, unknown> = {};
  const uploads = new Map<string, Upload[]>();
  // A form that ends early can't be read.
  const form = await c.req.formData().catch(() => refuse());
  for (const [name, part] of form.entries()) {
    if (typeof part === 'string') {
      values[name] = part.replace(/\r\n/g, '\n'); // as it was typed: a browser sends two characters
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

/** All that a request carries: the members of the query, and over them those of the form or the JSON body. */
export async function readRequest(c: Context) {
  const query: Record<string, unknown> = Object.fromEntries(
    Object.entries(c.req.queries()).map(([name, found]) => [name, name.endsWith('[]') ? found : found[0]]),
  );
  const isForm = c.req.header('Content-Type')?.startsWith('multipart/form-data');
  if (c.req.method === 'GET' || c.req.method === 'HEAD') return { input: readInput(query), list: () => refuse() };
  const { values, uploads } = isForm ? await readForm(c) : { values: await readJson(c), uploads: undefined };
  if (Array.isArray(values)) return { input: readInput(query), list: () => recordsOf(values), sent: values };
  if (typeof values !== 'object') refuse();
  return { input: readInput({ ...query, ...values }, uploads), list: () => refuse() };
}
