import { getKakaoAccessToken, kakaoLogout, kakaoUnlink, getKakaoLibrary } from './socialSignIn';

/** The unchanged calls of Kakao's library. Each rejects with the library's own error. */
export const kakaoKit = {
  login: async (): Promise<unknown> => (await getKakaoLibrary()).login(),
  loginWithKakaoAccount: async (): Promise<unknown> => (await getKakaoLibrary()).login({ useKakaoAccountLogin: true }),
  getAccessToken: async (): Promise<unknown> => ({ accessToken: await getKakaoAccessToken() }),
  getProfile: async (): Promise<unknown> => (await getKakaoLibrary()).me(),
  unlink: (): Promise<unknown> => kakaoUnlink(),
  logout: (): Promise<unknown> => kakaoLogout(),
};
