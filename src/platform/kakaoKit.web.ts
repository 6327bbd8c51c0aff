import { getKakaoAccessToken, getKakaoProfile, kakaoLogin, kakaoLogout, kakaoUnlink } from './socialSignIn.web';

async function login(): Promise<unknown> {
  const answer = await kakaoLogin();
  if (!answer.accessToken) throw answer;
  return answer;
}

/** Browsers have one way to sign in. */
export const kakaoKit = {
  login,
  loginWithKakaoAccount: login,
  getAccessToken: getKakaoAccessToken,
  getProfile: getKakaoProfile,
  unlink: (): Promise<unknown> => kakaoUnlink(),
  logout: (): Promise<unknown> => kakaoLogout(),
};
