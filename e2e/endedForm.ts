import { doesNotMatch, strictEqual as equal } from 'node:assert';

import type { Page } from 'playwright-core';

import { becomes, dismiss, field, open, pause, press, signIn, tap } from './steps';
import type { Walk } from './walk';

export type Form = {
  at: string;
  /** Opens the form from there and fills it in. */
  write: (page: Page) => Promise<unknown>;
  /** The buttons that send the form, with that of a question in between. */
  send: (string | RegExp)[];
  /** Texts that the form must show again after the sign-in. A "✓" in front marks a checked control. */
  expected: string[];
};

export const radio = (page: Page, name: string | RegExp) => tap(page, page.getByRole('radio', { name }).first());

/** Everything on the page as one text: its words, typed values, checked controls and the number of added photos. */
export const pageContent = (page: Page) =>
  page.evaluate(() =>
    [
      document.body.innerText,
      ...[...document.querySelectorAll<HTMLInputElement>('input, textarea')].map(({ value }) => value),
      ...[...document.querySelectorAll<HTMLElement>('[aria-checked=true], [aria-pressed=true]')].map(
        (ticked) => `✓${ticked.ariaLabel ?? ticked.innerText}`,
      ),
      `📷${document.querySelectorAll('[aria-label="사진 삭제"]').length}`,
    ].join('\n'),
  );

/** A member fills in a form, and her session expires while she sends it. After a new sign-in the form is still filled in. */
export async function expireWhileSending(
  { page, address, control, networkIdle }: Walk,
  { at, write, send, expected }: Form,
) {
  const foundTexts = async () => {
    const all = await pageContent(page);
    return expected.filter((words) => all.includes(words));
  };
  const sendForm = async () => {
    await pause(page);
    for (const label of send) await press(page, label);
  };
  const expireSession = async () => {
    await networkIdle(); // so that the form's request is the first one to be refused
    await control('expire', { mberId: '1001', what: 'session' });
    await sendForm();
    const asked = page.getByRole('dialog', { name: '로그인 필요' });
    await asked.waitFor();
    equal(await asked.count(), 1);
    doesNotMatch(await pageContent(page), /토큰|실패|오류/); // neither the server's words nor the form's own
    await dismiss(page, '로그인을 해주세요.');
  };
  const signInAs = async (id?: string) => {
    await signIn(page, undefined, id);
    await field(page, '아이디(이메일)').waitFor({ state: 'detached' });
  };
  await open(page, address, { member: 'parent', at });
  await write(page);
  await becomes(foundTexts, expected);
  await expireSession();
  await signInAs();
  await becomes(foundTexts, expected);
  return { foundTexts, sendForm, expireSession, signInAs };
}
