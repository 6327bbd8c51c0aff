import { kakaoLogin, kakaoLogout, kakaoUnlink, type ProviderTokens } from './socialSignIn.web';

type Account = ProviderTokens & { profile?: object };

/** Who signed in last: on phones the kit keeps it. */
let account: Account | undefined;

async function login(): Promise<unknown> {
  const answer: Account = await kakaoLogin();
  if (!answer.accessToken) throw answer;
  account = answer;
  return answer;
}
async function signedIn() {
  if (!account) throw new Error('카카오 로그인이 필요합니다.');
  return account;
}
const leaving = (end: () => Promise<void>) => async (): Promise<unknown> => {
  account = undefined;
  return end();
};

/** Browsers have one way to sign in. */
export const kakaoKit = {
  login,
  loginWithKakaoAccount: login,
  getAccessToken: async (): Promise<unknown> => ({ accessToken: (await signedIn()).accessToken }),
  getProfile: async (): Promise<unknown> => (await signedIn()).profile,
  unlink: leaving(kakaoUnlink),
  logout: leaving(kakaoLogout),
};
