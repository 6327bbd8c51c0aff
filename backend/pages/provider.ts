import { Hono } from 'hono';

import type { SocialAccountRow } from '../data/members';
import { db } from '../data/tables';

import { escapeHtml, htmlPage } from './html';

type Provider = SocialAccountRow['provider'];
const looks: Record<Provider, { name: string; colours: string }> = {
  KAKAO: { name: '카카오', colours: 'background:#ffeb04;color:#1d2129' },
  NAVER: { name: '네이버', colours: 'background:#40c429;color:#fff' },
  APPLE: { name: 'Apple', colours: 'background:#000;color:#fff' },
};

/** What a provider sends to the application after signing in with one of its accounts. */
function answerFor(provider: Provider, token: string) {
  if (provider === 'APPLE')
    return { user: token, identityToken: `${token}-identity`, authorizationCode: `${token}-code`, realUserStatus: 2 };
  const tokens = { accessToken: token, refreshToken: `${token}-refresh` };
  return provider === 'KAKAO' ? { ...tokens, profile: { nickname: `${looks.KAKAO.name} 회원` } } : tokens;
}

const style = (provider: Provider) => `
h1{padding:18px 20px;font-size:18px;${looks[provider].colours}}
p{padding:24px 20px}
main{display:grid;gap:10px;padding:20px}
button{min-height:54px;border:0;border-radius:12px;font:inherit;color:inherit;background:#fff;box-shadow:inset 0 0 0 1px #e3e5ea;cursor:pointer}
button:focus-visible{outline:3px solid #c9d6ff}`;

const script = `
document.querySelector('main').onclick = ({ target }) => {
  if (target.tagName !== 'BUTTON') return;
  const { answer } = target.dataset;
  if (answer) window.opener?.postMessage(JSON.parse(answer), '*');
  window.close();
};`;

const choice = (label: string, answer?: object) =>
  `<button type="button"${answer ? ` data-answer="${escapeHtml(JSON.stringify(answer))}"` : ''}>${escapeHtml(label)}</button>`;

/** Stands in for the providers' own pages: one to choose an account, and one for a forgotten password. */
export const provider = new Hono()
  .get('/:name{kakao|naver|apple}', (c) => {
    const kind = c.req.param('name').toUpperCase() as Provider;
    const title = `${looks[kind].name} 로그인`;
    const known = db.socialAccounts.filter((account) => account.provider === kind).map(({ token }) => token);
    const choices = [
      ...[...new Set([...known, `${c.req.param('name')}-new`])].map((token) => choice(token, answerFor(kind, token))),
      choice('실패', { message: `${title} 중 오류가 발생했습니다.` }),
      choice('취소'),
    ];
    const body = `<h1>${title}</h1><main>${choices.join('')}</main><script>${script}</script>`;
    return c.html(htmlPage({ title, style: style(kind), body }));
  })
  .get('/:name{kakao|naver|apple}/password', (c) => {
    const kind = c.req.param('name').toUpperCase() as Provider;
    const title = `${looks[kind].name} 비밀번호 찾기`;
    const body = `<h1>${title}</h1><p>${looks[kind].name} 계정의 비밀번호를 여기에서 다시 정해요.</p>`;
    return c.html(htmlPage({ title, style: style(kind), body }));
  });
