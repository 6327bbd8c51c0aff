import type { AxiosResponse } from 'axios';

import type { UploadFile } from '@/base/uploadFile';
import { appendFile } from '@/platform/formFile';

import ApiClient from './client';

/** The service sends null for what a record lacks. Here that is absent, so that defaults take its place. */
function withoutNull(value: unknown): unknown {
  if (Array.isArray(value)) value.forEach(withoutNull);
  else if (typeof value === 'object' && value !== null) {
    const record = value as Record<string, unknown>;
    for (const name in record) record[name] = withoutNull(record[name]);
  }
  return value ?? undefined;
}

/** What a call resolves with lies in the envelope's `body`; a few answers come without one. */
const bodyOf = <Body>({ data }: AxiosResponse<{ body: Body } | null>) => withoutNull(data?.body) as Body;

/**
 * Members without a value are left out of the query; a list travels as `key[]=a&key[]=b`. A `token` takes the place of
 * the present one.
 */
export const get = async <Body>(path: string, query?: object, token?: string) =>
  bodyOf<Body>(await ApiClient.common.get(path, { params: query, headers: token ? { Authorization: token } : {} }));

/** Members that are missing are left out of the body; null is sent. */
export const post = async <Body = unknown>(path: string, body?: object, query?: object) =>
  bodyOf<Body>(await ApiClient.common.post(path, body, { params: query }));

type Parts = Record<string, string | number | null | undefined | UploadFile[]>;

/** A form with its parts in the order of the members: one part per file, none for a member without a value. */
export async function upload<Body = unknown>(path: string, parts: Parts) {
  const form = new FormData();
  for (const [name, value] of Object.entries(parts)) {
    if (Array.isArray(value)) for (const file of value) await appendFile(form, name, file);
    else if (value !== undefined && value !== null) form.append(name, String(value));
  }
  return bodyOf<Body>(await ApiClient.common.postForm(path, form));
}
