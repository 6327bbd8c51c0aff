import assert from 'node:assert/strict';
import { before, test } from 'node:test';

import type { NavigationState, PartialState } from '@react-navigation/native';

import { ask, MEMBER, MOMENT, openApplication } from './openApplication';
import { parametersFor } from './parameters';
import { savePicture } from './pictures';
import type { Phone, System } from './startPhone';

/** They end the session that the other screens need. */
const LEAVES = /로그아웃|탈퇴/;
/** Of the rows of a list, the first ones speak for all. */
const ROWS = 2;
/** So long a message may lie on the screen. */
const TOAST = 4000;
/** Names of screens, joined by commas, to check only these. */
const chosen = process.env.ROUTES?.split(',');

/** Two files for each system run side by side, each with every second screen. */
const SHARES = 2;

/** Runs the application of one system through everything that it has. */
export function checkPhone(os: System, share: number) {
  let phone: Phone;
  let shake: () => Promise<void>;
  before(async () => {
    ({ phone, shake } = await openApplication(os));
  });

  /** Presses the last button of each open popup, or beside those that stay. */
  const closePopups = async () => {
    for (let tries = 0; tries < 10; tries += 1) {
      const around = phone.popups().at(-1);
      if (!around) return;
      const last = phone.controls().at(-1)?.node;
      await phone.press(tries % 2 || !last ? around : last);
      await phone.pass(MOMENT);
    }
    await savePicture(phone.picture(), `dist/phone-faults/${os}/popup.png`);
    assert.fail(`a popup stays open on ${phone.shown()}; see dist/phone-faults/${os}/popup.png`);
  };

  /** Every route, with the one whose navigator holds it; those within a screen show up once it was open. */
  const holders = new Map<string, string | undefined>();
  const learn = (state: NavigationState | PartialState<NavigationState>, holder?: string) => {
    for (const name of state.routeNames ?? []) if (!holders.has(name)) holders.set(name, holder);
    for (const route of state.routes) if (route.state) learn(route.state, route.name);
  };

  test('every screen opens, scrolls and answers every press', async () => {
    const { accessToken } = await ask<{ accessToken: string }>('/v1/auth/login', MEMBER);
    const parameters: Record<string, unknown> = await parametersFor((path, values) => ask(path, values, accessToken));
    const open = async (name: string) => {
      await closePopups();
      const way = [name];
      for (let holder = holders.get(name); holder; holder = holders.get(holder)) way.unshift(holder);
      for (const route of ['Home', ...way]) {
        phone.open(route, JSON.stringify(parameters[route]));
        await phone.pass(100);
      }
      await phone.pass(MOMENT);
      learn(phone.state());
    };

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
      if (holders.get(screen) === 'Published') return;
      // It turns the phone, and this one stays upright.
      if (screen === 'VideoSample') return;
      const picture = `dist/phone-faults/${os}/${control.replace(/[^\p{L}\d]+/gu, ' ')}.png`;
      faults.set(picture, `${control}: ${why}; see ${picture}`);
      await savePicture(phone.picture(), picture);
    };
    const checked = new Set<string>();
    phone.faults.splice(0);
    learn(phone.state());
    const isNavigator = (name: string) => [...holders.values()].includes(name);
    // Screens that show up later lie within one of this share.
    const others = [...holders.keys()].filter((_, index) => index % SHARES !== share);
    for (const name of holders.keys()) {
      if (chosen ? !chosen.includes(name) : others.includes(name) || isNavigator(name)) continue;
      await open(name);
      const shown = phone.shown()!;
      if (shown !== name && !isNavigator(name)) faults.set(name, `${name}: shows ${shown}`);
      if (checked.has(shown)) continue;
      checked.add(shown);
      if (phone.covered().length) await phone.pass(TOAST);
      for (const { name: control, cover } of phone.covered())
        await reportHidden(`${name} > ${control}`, `lies below "${cover}" as long as nobody scrolls`);
      await shake();
      note(name);
      await closePopups();
      if (phone.shown() !== shown) await open(name); // a swipe may have closed it
      const done = new Map<string, number>();
      const count = (what: string) => done.set(what, (done.get(what) ?? 0) + 1);
      const next = () =>
        phone
          .controls()
          .find((one) => !done.has(one.name + one.kind) && (done.get(one.kind) ?? 0) < ROWS && !LEAVES.test(one.name));
      for (const { node, name: label, kind } of phone.fields()) {
        count(kind);
        if (done.get(kind)! > ROWS) continue;
        const hidden = await phone.press(node);
        await phone.pass(MOMENT);
        if (hidden || !phone.fieldIsSeen())
          await reportHidden(`${name} > ${label}`, hidden ?? 'stands below the keyboard');
        note(name, label);
      }
      for (let control = next(); control; control = next()) {
        count(control.name + control.kind);
        count(control.kind);
        const hidden = await phone.press(control.node);
        // What has gone meanwhile, as the rest of an open menu, wasn't meant.
        if (hidden && phone.controls().some((one) => one.name === control.name && one.kind === control.kind))
          await reportHidden(`${name} > ${control.name}`, hidden);
        await phone.pass(MOMENT);
        if (phone.popups().length || phone.shown() !== shown) {
          await shake();
          await closePopups();
          if (phone.shown() !== shown) phone.goBack();
          await phone.pass(MOMENT);
          if (phone.shown() !== shown) await open(name);
        }
        note(name, control.name);
      }
    }
    assert.equal([...faults.values()].join('\n\n'), '');
  });
}
