import type { AxiosError, AxiosInstance, InternalAxiosRequestConfig } from 'axios';

import { errorBodyOf } from './message';
import { currentSession } from './session';

export type ApiErrorBody = { code: number; message: string };

export const ApiErrorCodes = {
  BAD_REQUEST: { code: 400, type: 'BAD_REQUEST', message: '잘못된 요청 입니다.' },
  UNAUTHORIZED: { code: 401, type: 'UNAUTHORIZED', message: '비인가 접근입니다.' },
  FORBIDDEN: { code: 403, type: 'FORBIDDEN', message: '해당페이지 권한이 없습니다.' },
  METHOD_NOT_ALLOWED: { code: 405, type: 'METHOD_NOT_ALLOWED', message: 'post / get 홍출방식 오류 ' },
  INTERNAL_SERVER_ERROR: {
    code: 500,
    type: 'INTERNAL_SERVER_ERROR',
    message: '서비스를 처리할 수 없습니다. 관리자에게 문의해주세요.',
  },
  UNKNOWN_ERROR: {
    code: 400,
    type: 'BAD_REQUEST',
    message: '알 수 없는 오류가 발생 하였습니다. 관리자에게 문의 바랍니다.',
  },
  INVALID_INPUT_VALUE: { code: 400, type: 'BAD_REQUEST', message: ' Invalid Input Value.' },
  EXPIRED_TOKEN: { code: 406, type: 'UNAUTHORIZED', message: '만료된 토근입니다.' },
  USER_FAIL_TOKEN: { code: 407, type: 'UNAUTHORIZED', message: '유효하지 않은 토큰정보 입니다.' },
  INVALID_REFRESH_TOKEN: { code: 408, type: 'UNAUTHORIZED', message: '유효하지 않은 refreshToken 입니다.' },
  USER_NOT_LOGIN: { code: 601, type: 'BAD_REQUEST', message: '사용자 정보가 존재하지 않습니다.' },
  USER_UPDATE_FAIL: { code: 602, type: 'BAD_REQUEST', message: '사용자 정보 수정에 실패 하였습니다.' },
  USER_INCORRECT_PASSWORD: { code: 603, type: 'BAD_REQUEST', message: '비밀번호가 일치하지 않습니다.' },
  USER_EQUAL_PREV_PASSWORD: {
    code: 604,
    type: 'BAD_REQUEST',
    message: '현재 사용하고 있는 비밀번호입니다. 다른 비밀번호를 선택해 주세요.',
  },
  USER_DUPLICATE_SHARED_USER: {
    code: 605,
    type: 'BAD_REQUEST',
    message: '이미 등록된 휴대폰번호입니다. 다른 휴대폰번호를 입력해 주세요.',
  },
  USER_STATUS_DORMANT: { code: 606, type: 'BAD_REQUEST', message: '사용자 계정이 휴면계정입니다.' },
  USER_DUPLICATE_USER: { code: 607, type: 'BAD_REQUEST', message: '이미 가입한 사용자 입니다.' },
  HEADER_XCLIENT_PARSING: { code: 608, type: 'BAD_REQUEST', message: 'x-client-desc parse error' },
  USER_RE_AUTHNO: { code: 609, type: 'BAD_REQUEST', message: '인증번호를 다시 요청하시겠습니까?' },
  USER_RE_AUTHNO_LIMIT_COUNT: {
    code: 610,
    type: 'BAD_REQUEST',
    message: '인증번호 요청 제한횟수를 초과 하였습니다.',
  },
  USER_AUTHNO_NOT_ALLOWED: { code: 601, type: 'BAD_REQUEST', message: '인증번호가 유효하지 않습니다.' },
  APPLE_INCORECT_SIGNEDJWT: { code: 701, type: 'BAD_REQUEST', message: '애플 JWT 오류' },
} as const;

/** What is needed of the store, which lies above this layer. */
export type SessionStore = { dispatch(action: unknown): unknown };

type Above = {
  /** Actions of the session. */
  logout: () => unknown;
  refreshLogin: () => unknown;
  /** Leads to the home tab and closes every popup. */
  showHome: () => void;
};
const above: Partial<Above> = {};

/** The layers above hand over what the error handling uses of them. */
export const handOver = (parts: Partial<Above>) => void Object.assign(above, parts);

/** `session`: under which session the request was made first. */
export type SentConfig = InternalAxiosRequestConfig & { _retryCount?: number; session?: number };
type Subscriber = { send: (token: string) => void; refuse: () => void };
type Renewal = { session: number; token: unknown; refreshSubscribers: Subscriber[] };

const RENEWAL_PATH = '/v1/auth/refresh';
const endsSession: (number | undefined)[] = [
  ApiErrorCodes.UNAUTHORIZED.code,
  ApiErrorCodes.USER_FAIL_TOKEN.code,
  ApiErrorCodes.INVALID_REFRESH_TOKEN.code,
];

let renewal: Renewal | undefined;
const isTokenRefreshing = () => renewal?.session === currentSession();
const addRefreshSubscriber = (subscriber: Subscriber) => void renewal?.refreshSubscribers.push(subscriber);

function makeRetryRequest(config: SentConfig, token: string) {
  config.headers.set('Authorization', token);
  config._retryCount = (config._retryCount ?? 0) + 1;
  return config;
}

const tokenOf = (instance: AxiosInstance) => instance.defaults.headers.common.Authorization;

async function endSession(store: SessionStore, instance: AxiosInstance) {
  // A guest has nothing to sign out of, and keeps a sign-in that only this start could not restore.
  if (tokenOf(instance)) await store.dispatch(above.logout?.());
  above.showHome?.();
}

/** The new access token, or nothing when the renewal failed; a refused one ends the session. */
async function renewToken({ session }: Renewal, store: SessionStore, instance: AxiosInstance) {
  const outcome = (await store.dispatch(above.refreshLogin?.())) as
    { error?: unknown; payload?: { auth?: { accessToken?: string } } } | undefined;
  if (outcome && !outcome.error) return outcome.payload?.auth?.accessToken;
  const refused = endsSession.includes(errorBodyOf(outcome?.payload)?.code);
  if (refused && session === currentSession()) await endSession(store, instance);
  return undefined;
}

async function sendAgain(failure: AxiosError, config: SentConfig, store: SessionStore, instance: AxiosInstance) {
  // Nothing can mend these: the renewal itself, and a call that has had its second chance.
  if (config._retryCount || config.url === RENEWAL_PATH) throw failure;
  const sent = config.headers.get('Authorization');
  const present = tokenOf(instance);
  if (!present) throw failure; // a guest's token can't be renewed

  if (isTokenRefreshing()) {
    // Refused with the very token that this renewal brought: perhaps the renewal is waiting for this call.
    if (sent === present && present !== renewal?.token) throw failure;
    return new Promise((resolve, reject) =>
      addRefreshSubscriber({
        send: (token) => resolve(instance.request(makeRetryRequest(config, token))),
        refuse: () => reject(failure),
      }),
    );
  }
  // A straggler: the token has been renewed since. Renewing once more would end the one that others use by now.
  if (typeof present === 'string' && sent !== present) {
    return instance.request(makeRetryRequest(config, present));
  }

  const mine: Renewal = { session: currentSession(), token: present, refreshSubscribers: [] };
  renewal = mine;
  const token = await renewToken(mine, store, instance);
  if (renewal === mine) renewal = undefined;
  if (!token) {
    mine.refreshSubscribers.forEach(({ refuse }) => refuse());
    throw failure;
  }
  const outcome = instance.request(makeRetryRequest(config, token));
  mine.refreshSubscribers.forEach(({ send }) => send(token));
  return outcome;
}

/**
 * Sees every failed request before its caller does. Renews an expired token once for all the calls that met it and
 * sends them again; signs out when the session is no longer valid. Everything else is the caller's.
 */
export async function globalErrorHandler(
  failure: AxiosError<ApiErrorBody>,
  store: SessionStore | undefined,
  instance: AxiosInstance,
): Promise<unknown> {
  const config = failure.config as SentConfig | undefined;
  const code = failure.response?.data?.code;
  // A call of an earlier session must neither end the present one nor be sent again in its name.
  const late = config?.session !== undefined && config.session !== currentSession();
  if (!config || !store || late) throw failure;

  if (code === ApiErrorCodes.EXPIRED_TOKEN.code) return sendAgain(failure, config, store, instance);
  // Whether a refused renewal ends the session is for those to say who asked for it.
  if (endsSession.includes(code) && config.url !== RENEWAL_PATH) await endSession(store, instance);
  throw failure;
}
