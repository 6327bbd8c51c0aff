// Sign-in with other services. Each returns an account that isn't registered yet.
import { phone } from './engine.js';

const tokens = { accessToken: 'new', refreshToken: 'new', tokenType: 'bearer' };

/** Error codes for the next sign-ins with Kakao or Apple; with "nothing", the sign-in never returns. */
const failures = [];
phone.failSignIns = (...next) => void failures.push(...next);
async function applyFailure() {
  const code = failures.shift();
  if (code === 'nothing') await new Promise(() => undefined);
  if (code) throw Object.assign(new Error(`sign-in: ${code}`), { code });
}

export const providerModules = {
  RNCKakaoUser: {
    isKakaoTalkLoginAvailable: async () => true,
    login: async (terms, prompts, onItsPage) => {
      phone.calls.push(onItsPage ? "Kakao's page" : 'KakaoTalk');
      await applyFailure();
      return { ...tokens, idToken: null, scopes: [] };
    },
  },
  RNNaverLogin: {
    login: async () => ({ isSuccess: true, successResponse: { ...tokens, expiresAtUnixSecondString: '4070908800' } }),
  },
};

export const appleAnswers = {
  'ExpoAppleAuthentication.requestAsync': async () => {
    await applyFailure();
    return { user: 'new', identityToken: 'new', authorizationCode: 'new', realUserStatus: 2 };
  },
  'ExpoAppleAuthentication.getCredentialStateAsync': 1,
};
