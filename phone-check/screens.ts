import assert from 'node:assert/strict';

import type { NavigationState, PartialState } from '@react-navigation/native';

import { ask, MEMBER, MOMENT } from './openApplication';
import { parametersFor } from './parameters';
import { savePicture } from './pictures';
import type { Phone } from './startPhone';

/** Names of screens, joined by commas, for only these. */
const chosen: string[] | undefined = process.env.ROUTES?.split(',');
/** The screens within them are known once they have been open. */
const HOLDERS = ['CommunityWriteFind', 'Login', 'Published', 'Samples'];

/** The application's screens, opened one after the other as others would open them. */
export async function findScreens(phone: Phone) {
  const { accessToken } = await ask<{ accessToken: string }>('/v1/auth/login', MEMBER);
  const parameters: Record<string, unknown> = await parametersFor((path, values) => ask(path, values, accessToken));

  /** Every route, with the one whose navigator holds it; those within a screen show up once it was open. */
  const holders = new Map<string, string | undefined>();
  const learn = (state: NavigationState | PartialState<NavigationState>, holder?: string) => {
    for (const name of state.routeNames ?? []) if (!holders.has(name)) holders.set(name, holder);
    for (const route of state.routes) if (route.state) learn(route.state, route.name);
  };
  learn(phone.state());
  const isNavigator = (name: string) => [...holders.values()].includes(name);

  /** Presses beside each open popup, or the last button of those that stay. */
  const closePopups = async () => {
    for (let tries = 0; tries < 10; tries += 1) {
      const around = phone.popups().at(-1);
      if (!around) return;
      const last = phone.controls().at(-1)?.node;
      await phone.press(tries % 2 && last ? last : around);
      await phone.pass(MOMENT);
    }
    const picture = 'dist/phone-faults/popup.png';
    await savePicture(phone.picture(), picture);
    assert.fail(`a popup stays open on ${phone.shown()}; see ${picture}`);
  };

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

  /** Opens each screen that is wanted; of all, one of so many `shares`. */
  async function* each(share = 0, shares = 1) {
    if (chosen?.some((name) => !holders.has(name))) for (const holder of HOLDERS) await open(holder);
    const unknown = chosen?.filter((name) => !holders.has(name));
    assert.deepEqual(unknown ?? [], [], 'no screens have these names');
    // Screens that show up later lie within one of this share.
    const others = [...holders.keys()].filter((_, index) => index % shares !== share);
    for (const name of holders.keys()) {
      if (chosen ? !chosen.includes(name) : others.includes(name) || isNavigator(name)) continue;
      await open(name);
      yield name;
    }
  }

  return { each, open, closePopups, isNavigator, holderOf: (name: string) => holders.get(name) };
}
