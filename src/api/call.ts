import type { AxiosResponse } from 'axios';

import type { UploadFile } from '@/base/uploadFile';
import { appendFile } from '@/platform/formFile';

import ApiClient from './client';
import type { PagedList } from './types';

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
const bodyOf = ({ data }: AxiosResponse<{ body?: unknown } | null>) => withoutNull(data?.body);

/**
 * Members without a value are left out of the query; a list travels as `key[]=a&key[]=b`. A `token` takes the place of
 * the present one.
 */
export const get = async (path: string, query?: object, token?: string) =>
  bodyOf(await ApiClient.common.get(path, { params: query, headers: token ? { Authorization: token } : {} }));

/** Members that are missing are left out of the body; null is sent. */
export const post = async (path: string, body?: object, query?: object) =>
  bodyOf(await ApiClient.common.post(path, body, { params: query }));

type Parts = Record<string, string | number | null | undefined | UploadFile[]>;

/** A form with its parts in the order of the members: one part per file, none for a member without a value. */
export async function upload(path: string, parts: Parts) {
  const form = new FormData();
  for (const [name, value] of Object.entries(parts)) {
    if (Array.isArray(value)) for (const file of value) await appendFile(form, name, file);
    else if (value !== undefined && value !== null) form.append(name, String(value));
  }
  return bodyOf(await ApiClient.common.postForm(path, form));
}

// How an answer is read. What its type promises is there, also after an answer without a body:
// `get(path).then(listOf<ChildRecord>)`.

/** An answer that nobody can go on without: the call fails when it is missing. */
export function required<Body>(body: unknown) {
  if (body === undefined) throw new Error('요청한 정보를 받지 못했습니다.');
  return body as Body;
}

/** An answer that may be missing. */
export const optional = <Body>(body: unknown) => body as Body | undefined;

/** A list, empty when the answer is missing. */
export const listOf = <Entry>(body: unknown) => (body ?? []) as Entry[];

/** One page of a list, empty and the last when the answer is missing. */
export function pageOf<Entry, Counts = unknown>(body: unknown) {
  const page = body as PagedList<Entry> | undefined;
  return { pageNum: 1, isLastPage: true, ...page, list: page?.list ?? [] } as PagedList<Entry> & Counts;
}

/** A record with such a page in the member `name`. */
export const withPage =
  <Body extends object>(name: keyof Body) =>
  (body: unknown) => {
    const record = body as Body | undefined;
    return { ...record, [name]: pageOf(record?.[name]) } as Body;
  };
