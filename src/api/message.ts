import { isAxiosError, isCancel } from 'axios';

import { ApiErrorCodes, SignInEndedCodes, type ApiErrorBody } from './errors';

/** What the server says of tokens is not meant for parents. */
export const aboutTokens = [...SignInEndedCodes, ApiErrorCodes.EXPIRED_TOKEN.code];

function textOf(value: unknown) {
  const { code, message } = (value ?? {}) as { code?: number; message?: unknown };
  return typeof message === 'string' && message.trim() && !aboutTokens.includes(code) ? message : undefined;
}

/**
 * How a call fails that belongs to a sign-in which is over: refused for that, or answered too late for whoever is there
 * now. Nobody did anything wrong, and the question to sign in says what there is to say: so it has no words.
 */
export class SignInMissing extends Error {}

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

/**
 * What the member can do something about: the service was never reached, or its answer got lost. An expired token comes
 * this far only when the refresh got lost.
 */
const connectionMessageOf = (failure: unknown) =>
  isAxiosError(failure) &&
  !isCancel(failure) &&
  (!failure.response || errorBodyOf(failure)?.code === ApiErrorCodes.EXPIRED_TOKEN.code)
    ? '네트워크 연결이 원활하지 않습니다. 잠시 후 다시 시도해주세요.'
    : undefined;

/** What to show when something failed: the server's words, a lost connection, else the given text. */
export const messageOf = (failure: unknown, fallback?: string) =>
  serverMessageOf(failure) ?? ownMessageOf(failure, fallback || '알 수 없는 오류가 발생했습니다.');

/** For a screen that says the same whatever the server's reason is: its text, unless the connection was lost. */
export const ownMessageOf = (failure: unknown, text: string) =>
  failure instanceof SignInMissing ? '' : (connectionMessageOf(failure) ?? text);
