import { toSafeText } from './secrets';

test.each([
  ['a sign-in', { mberId: 'a@b.c', mberPassword: 'Geheim12!' }],
  ['a new password', { mberId: 'a@b.c', pwd: 'Geheim12!', resStamp: 'Geheim12!' }],
  ['a certification', { authKey: 'key', authNo: 'Geheim12!' }],
  ['an answer with tokens', { accessToken: 'Geheim12!', refreshToken: 'Geheim12!' }],
])('the secrets of %s are not shown, nor in a body that is text already', (_, body) => {
  const shown = toSafeText({ body, data: JSON.stringify(body) });
  expect(shown).toContain(Object.keys(body)[0]);
  expect(shown).not.toContain('Geheim12!');
});
