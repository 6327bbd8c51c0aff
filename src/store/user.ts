import { createAsyncThunk, createSlice } from '@reduxjs/toolkit';

import {
  appleTokenCheck,
  getMarketingTermsAgree,
  kakaoTokenCheck,
  naverTokenCheck,
  login as requestLogin,
  requestGetUserInfo,
  requestGetUserTotalPayInfo,
  type AlarmConsent,
  type MemberInfo,
} from '@/api/auth';
import { getAlarmCount as requestAlarmCount } from '@/api/common';
import { errorBodyOf } from '@/api/message';
import { getUserAlarmList } from '@/api/mypage';
import { SnsType } from '@/base/constants';
import { YesNo } from '@/base/utils';

import { asyncAction } from './asyncAction';
import { begin, end, refreshLogin, restore, type AuthRecord, type SignedIn } from './signIn';

type UserState = {
  auth: AuthRecord;
  info: MemberInfo;
  /** A member is there, also after the end of her sign-in until it is known who comes next. */
  isLogin: boolean;
  /** Another number for each sign-in. */
  signIns: number;
  /** Whether the stored sign-in has been tried: from then on it is known who uses the application. */
  finishAutoLogin: boolean;
  /** The stored sign-in is being tried at this moment. */
  isRestoring: boolean;
  alarm: { marketing: AlarmConsent | null; advertising: AlarmConsent[] | null };
  alarmCount: number;
};
type WithUser = { user: UserState };

export const initialState: UserState = {
  isLogin: false,
  signIns: 0,
  finishAutoLogin: false,
  isRestoring: false,
  auth: {
    accessToken: '',
    refreshToken: '',
    responseDateTime: '',
    autoLogin: false,
    snsType: '',
    agreeList: '',
    needToAgree: 'N',
    mberNcnm: '',
    mberNo: 0,
  },
  info: {
    adres1: '',
    adres2: '',
    email: '',
    mberId: '',
    mberNcnm: '',
    mberNm: '',
    moblphonNo: '',
    applcGradCode: '',
    gradBeginDt: '',
    gradEndDt: '',
    totPayment: null,
    needToAgree: null,
  },
  alarm: { marketing: null, advertising: null },
  alarmCount: 0,
};

type Credentials = { mberId: string; mberPassword: string; autoLogin: boolean };
/** The server's own account, or else the failure itself: screens tell a lost connection by it. */
const reasonOf = (failure: unknown) => errorBodyOf(failure) ?? failure;

export const login = asyncAction(
  'user/login',
  async ({ mberId, mberPassword, autoLogin }: Credentials, dispatch) =>
    begin(await requestLogin({ mberId, mberPassword }), { autoLogin }, dispatch),
  reasonOf,
);

type SnsCredentials = {
  type: string;
  accessToken?: string;
  refreshToken?: string;
  code?: string;
  id_token?: string;
  state?: string | number;
  user?: string;
  autoLogin: boolean;
};

function checkProvider({ type, accessToken, refreshToken, code, id_token, state, user }: SnsCredentials) {
  if (type === SnsType.Naver && accessToken && refreshToken) return naverTokenCheck({ accessToken, refreshToken });
  if (type === SnsType.Kakao && accessToken) return kakaoTokenCheck({ accessToken });
  if (type === SnsType.Apple && code && id_token && state && user) {
    return appleTokenCheck({ code, id_token, state, user });
  }
  return undefined;
}

export const snsLogin = createAsyncThunk<SignedIn, SnsCredentials>(
  'user/snsLogin',
  async (credentials, { dispatch, rejectWithValue }) => {
    try {
      const check = await checkProvider(credentials);
      if (check && YesNo(check.firstMberJoinAt)) {
        return rejectWithValue({ auth: check, message: '존재하지 않는 계정입니다.', code: 1000 });
      }
      return await begin(check, { autoLogin: credentials.autoLogin, snsType: credentials.type }, dispatch);
    } catch (failure) {
      const error = errorBodyOf(failure);
      return rejectWithValue(error ? { error, message: '로그인에 실패하였습니다.' } : failure);
    }
  },
);

/** Signs in with the record that an earlier start has left. */
export const autoLogin = createAsyncThunk<SignedIn>('user/autoLogin', async (_, { dispatch, rejectWithValue }) => {
  try {
    return (await restore(dispatch)) ?? rejectWithValue('auth not found');
  } catch (failure) {
    return rejectWithValue(failure);
  }
});

export const logout = asyncAction('user/logout', (_: void, dispatch) => end(dispatch));

export const userInfo = asyncAction(
  'user/userInfo',
  async () => {
    const info = await requestGetUserInfo();
    if (!info) throw new Error('회원 정보를 받지 못했습니다.');
    return { info };
  },
  errorBodyOf,
);

export const userAlarm = asyncAction(
  'user/userAlarm',
  async () => {
    const marketing: AlarmConsent = Object.assign({}, ...(await getMarketingTermsAgree()));
    return { alarm: { marketing, advertising: await getUserAlarmList() } };
  },
  reasonOf,
);

export const userAlarmCount = asyncAction('shop/userAlarmCount', async () => (await requestAlarmCount()).readNotCount);

export const userTotalPayInfo = asyncAction('user/userTotalPayInfo', async () => {
  const { applcGradCode, totPayment } = await requestGetUserTotalPayInfo();
  return { applcGradCode, totPayment };
});

const enterState = (state: UserState, { payload: { auth, info } }: { payload: SignedIn }) => {
  Object.assign(state, { isLogin: true, auth, info: info ?? state.info });
};
const signIn = (state: UserState, action: { payload: SignedIn }) => {
  enterState(state, action);
  state.signIns += 1;
};

const user = createSlice({
  name: 'user',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(login.fulfilled, signIn)
      .addCase(snsLogin.fulfilled, signIn)
      .addCase(refreshLogin.fulfilled, enterState)
      .addCase(autoLogin.pending, (state) => {
        state.isRestoring = true;
      })
      .addCase(autoLogin.fulfilled, (state, action) => {
        signIn(state, action);
        Object.assign(state, { finishAutoLogin: true, isRestoring: false });
      })
      .addCase(autoLogin.rejected, (state) => {
        Object.assign(state, { finishAutoLogin: true, isRestoring: false });
      })
      .addCase(userInfo.fulfilled, (state, { payload: { info } }) => {
        state.info = { ...info, totPayment: state.info.totPayment };
      })
      .addCase(userAlarm.fulfilled, (state, { payload: { alarm } }) => {
        state.alarm = alarm;
      })
      .addCase(userAlarmCount.fulfilled, (state, { payload }) => {
        state.alarmCount = payload;
      })
      .addCase(userTotalPayInfo.fulfilled, (state, { payload }) => {
        Object.assign(state.info, payload);
      }),
});
export default user.reducer;

export const getUserInfo = (state: WithUser) => state.user.info;
export const getAlarmCount = (state: WithUser) => state.user.alarmCount;
