// Signing in with another service's account: each answers with one that nobody has joined with yet.
import { phone } from './engine.js';

const tokens = { accessToken: 'new', refreshToken: 'new', tokenType: 'bearer' };

/** What comes of the next sign-ins with Kakao or Apple: the code of a failure, or "nothing", ever. */
const outcomes = [];
phone.signInFails = (...next) => void outcomes.push(...next);
async function meetOutcome() {
  const code = outcomes.shift();
  if (code === 'nothing') await new Promise(() => undefined);
  if (code) throw Object.assign(new Error(`sign-in: ${code}`), { code });
}

export const providerModules = {
  RNCKakaoUser: {
    isKakaoTalkLoginAvailable: async () => true,
    login: async (terms, prompts, onItsPage) => {
      phone.calls.push(onItsPage ? "Kakao's page" : 'KakaoTalk');
      await meetOutcome();
      return { ...tokens, idToken: null, scopes: [] };
    },
  },
  RNNaverLogin: {
    login: async () => ({ isSuccess: true, successResponse: { ...tokens, expiresAtUnixSecondString: '4070908800' } }),
  },
};

export const appleAnswers = {
  'ExpoAppleAuthentication.requestAsync': async () => {
    await meetOutcome();
    return { user: 'new', identityToken: 'new', authorizationCode: 'new', realUserStatus: 2 };
  },
  'ExpoAppleAuthentication.getCredentialStateAsync': 1,
};
