import assert from 'node:assert/strict';
import { before, test } from 'node:test';

import { MOMENT, openApplication } from './openApplication';
import { savePicture } from './pictures';
import { findScreens } from './screens';
import type { Control, Phone, System } from './startPhone';

/** They end the session that the other screens need. */
const LEAVES = /로그아웃|탈퇴/;
/** Of the rows of a list, the first ones speak for all. */
const ROWS = 2;
/** So long a message may lie on the screen. */
const TOAST = 4000;

/** Two files for each system run side by side, each with every second screen. */
const SHARES = 2;

/** Runs the application of one system through everything that it has. */
export function checkPhone(os: System, share: number) {
  let phone: Phone;
  let shake: () => Promise<void>;
  before(async () => {
    ({ phone, shake } = await openApplication(os));
  });

  test('every screen opens, scrolls and answers every press', async () => {
    const { each, open, closePopups, isNavigator, holderOf } = await findScreens(phone);
    // The same fault shows in many places: the first one is enough.
    const faults = new Map<string, string>();
    const note = (name: string, control = '') => {
      for (const fault of phone.faults.splice(0)) {
        const [what = '', ...where] = fault.split('\n');
        if (!faults.has(what)) faults.set(what, [`${name} > ${control}: ${what}`, ...where.slice(0, 12)].join('\n'));
      }
    };
    const reportHidden = async (control: string, why: string) => {
      const screen = phone.shown()!;
      // The gallery's pages are drawings of moments, where an open list covers what lies below it.
      if (holderOf(screen) === 'Published') return;
      const picture = `dist/phone-faults/${os}/${control.replace(/[^\p{L}\d]+/gu, ' ')}.png`;
      faults.set(picture, `${control}: ${why}; see ${picture}`);
      await savePicture(phone.picture(), picture);
    };
    const checked = new Set<string>();
    phone.faults.splice(0);
    for await (const name of each(share, SHARES)) {
      const shown = phone.shown()!;
      if (shown !== name && !isNavigator(name)) faults.set(name, `${name}: shows ${shown}`);
      if (phone.popups().length) await reportHidden(name, 'opens below a popup: are its parameters still right?');
      if (checked.has(shown)) continue;
      checked.add(shown);
      const [unreadable] = phone.unreadable();
      if (unreadable) await reportHidden(`${name} > ${unreadable}`, 'has the colour of its ground');
      if (phone.covered().length) await phone.pass(TOAST);
      for (const { name: control, cover } of phone.covered())
        await reportHidden(`${name} > ${control}`, `lies below "${cover}" as long as nobody scrolls`);
      await shake();
      note(name);
      const comeBack = async () => {
        await closePopups();
        if (phone.shown() !== shown) phone.goBack();
        await phone.pass(MOMENT);
        if (phone.shown() !== shown) await open(name);
      };
      if (phone.shown() !== shown) await comeBack(); // a swipe may have closed it
      const done = new Map<string, number>();
      const count = (what: string) => done.set(what, (done.get(what) ?? 0) + 1);
      const isNew = (one: Control) =>
        !done.has(one.name + one.kind) && (done.get(one.kind) ?? 0) < ROWS && !LEAVES.test(one.name);
      /** What hasn't been used yet, in an open popup first. */
      const next = async (): Promise<Control | undefined> => {
        const found = [...phone.fields(), ...phone.controls()].find(isNew);
        if (found) return found;
        if (phone.popups().length) {
          await shake();
          await comeBack();
          // Some screens open with a popup that leads away from them.
          return phone.popups().length && !phone.controls().some(isNew) ? undefined : next();
        }
        if (!phone.hidden().some(isNew)) return undefined;
        phone.tap(); // brings back what has hidden itself, as the controls of a film do
        await phone.pass(MOMENT);
        return phone.controls().find(isNew);
      };
      for (let control = await next(); control; control = await next()) {
        const { node, name: label, kind, isField } = control;
        count(label + kind);
        count(kind);
        const hidden = await phone.press(node);
        await phone.pass(MOMENT);
        if (isField && !hidden && !phone.fieldIsSeen())
          await reportHidden(`${name} > ${label}`, 'stands below the keyboard');
        // What has gone meanwhile, as the rest of an open menu, wasn't meant.
        if (hidden && phone.controls().some((one) => one.name === label && one.kind === kind))
          await reportHidden(`${name} > ${label}`, hidden);
        if (phone.shown() !== shown) {
          await shake();
          await comeBack();
        }
        note(name, label);
      }
      if (!done.size) faults.set(name, `${name}: has nothing to press`);
    }
    assert.equal([...faults.values()].join('\n\n'), '');
  });
}
