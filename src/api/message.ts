import { isAxiosError } from 'axios';

import type { ApiErrorBody } from './errors';

const textOf = (value: unknown) => {
  const message = typeof value === 'object' && value !== null && 'message' in value ? value.message : undefined;
  return typeof message === 'string' && message.trim() ? message : undefined;
};

/** The server's own account of a failed call; nothing when it gave none. */
export function errorBodyOf(failure: unknown): ApiErrorBody | undefined {
  const body: unknown = isAxiosError(failure) ? failure.response?.data : undefined;
  return typeof body === 'object' && body ? (body as ApiErrorBody) : undefined;
}

/** What the server says about a refusal: a failed call, or the error body that a store action was rejected with. */
export function serverMessageOf(failure: unknown) {
  if (isAxiosError(failure)) return textOf(errorBodyOf(failure));
  return failure instanceof Error ? undefined : textOf(failure);
}

/** What to show when something failed: the server's words, else the given text. */
export const messageOf = (failure: unknown, fallback?: string) =>
  serverMessageOf(failure) ?? (fallback || '알 수 없는 오류가 발생했습니다.');
