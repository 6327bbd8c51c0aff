import { getKakaoAccessToken, kakaoLogout, kakaoUnlink, kakao } from './socialSignIn';

/** The kit's calls as they are: each rejects with the kit's own failure. */
export const kakaoKit = {
  login: async (): Promise<unknown> => (await kakao()).login(),
  loginWithKakaoAccount: async (): Promise<unknown> => (await kakao()).login({ useKakaoAccountLogin: true }),
  getAccessToken: async (): Promise<unknown> => ({ accessToken: await getKakaoAccessToken() }),
  getProfile: async (): Promise<unknown> => (await kakao()).me(),
  unlink: (): Promise<unknown> => kakaoUnlink(),
  logout: (): Promise<unknown> => kakaoLogout(),
};
