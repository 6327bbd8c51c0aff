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

/** With these codes the server says that the sign-in has ended. */
export const SignInEndedCodes: (number | undefined)[] = [
  ApiErrorCodes.UNAUTHORIZED.code,
  ApiErrorCodes.USER_FAIL_TOKEN.code,
  ApiErrorCodes.INVALID_REFRESH_TOKEN.code,
];
