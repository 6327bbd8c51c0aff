import { doesNotMatch, strictEqual as equal } from 'node:assert';

import type { Page } from 'playwright-core';

import { becomes, dismiss, field, open, pause, press, signIn, tap } from './steps';
import type { Walk } from './walk';

export type Form = {
  at: string;
  /** From there to the form, and what is typed and chosen in it. */
  write: (page: Page) => Promise<unknown>;
  /** Sends it: its button, and the question that comes first. */
  send: (string | RegExp)[];
  /** What has to stand there again after the sign-in; what is ticked has a tick before it. */
  written: string[];
};

export const radio = (page: Page, name: string | RegExp) => tap(page, page.getByRole('radio', { name }).first());

/** Everything that can be read on the page: its texts, what is typed, what is ticked and how many photos are added. */
export const shown = (page: Page) =>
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

/** A member fills a form in, and her sign-in ends while she sends it. She signs in again, and everything stands there. */
export async function endWhileSending({ page, address, control, quiet }: Walk, { at, write, send, written }: Form) {
  const found = async () => {
    const all = await shown(page);
    return written.filter((words) => all.includes(words));
  };
  const sendForm = async () => {
    await pause(page);
    for (const label of send) await press(page, label);
  };
  const endSignIn = async () => {
    await quiet(); // the form is to meet the end
    await control('expire', { mberId: '1001', what: 'session' });
    await sendForm();
    const asked = page.getByRole('dialog', { name: '로그인 필요' });
    await asked.waitFor();
    equal(await asked.count(), 1);
    doesNotMatch(await shown(page), /토큰|실패|오류/); // neither the server's words nor the form's own
    await dismiss(page, '로그인을 해주세요.');
  };
  const signInAs = async (id?: string) => {
    await signIn(page, undefined, id);
    await field(page, '아이디(이메일)').waitFor({ state: 'detached' });
  };
  await open(page, address, { member: 'parent', at });
  await write(page);
  await becomes(found, written);
  await endSignIn();
  await signInAs();
  await becomes(found, written);
  return { found, sendForm, endSignIn, signInAs };
}
