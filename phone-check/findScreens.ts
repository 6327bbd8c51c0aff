import assert from 'node:assert/strict';

import type { NavigationState, PartialState } from '@react-navigation/native';

import { request, MEMBER, SETTLE_TIME } from './openApplication';
import { parametersFor } from './parameters';
import { savePicture } from './savePicture';
import type { Phone } from './startPhone';

/** Only these screens are checked: `ROUTES=Shop,Notice`. */
const chosen: string[] | undefined = process.env.ROUTES?.split(',');
/** Screens with a navigator of their own, whose inner routes are known only after it was open. */
const NESTED_NAVIGATORS = ['CommunityWriteFind', 'Login', 'Published', 'Samples'];

/** Finds all screens of the application and offers functions to open them. */
export async function findScreens(phone: Phone) {
  const { accessToken } = await request<{ accessToken: string }>('/v1/auth/login', MEMBER);
  const parameters: Record<string, unknown> = await parametersFor((path, values) => request(path, values, accessToken));

  /** For each known route, the route whose navigator contains it. */
  const parents = new Map<string, string | undefined>();
  const addRoutes = (state: NavigationState | PartialState<NavigationState>, holder?: string) => {
    for (const name of state.routeNames ?? []) if (!parents.has(name)) parents.set(name, holder);
    for (const route of state.routes) if (route.state) addRoutes(route.state, route.name);
  };
  addRoutes(phone.navigationState());
  const isNavigator = (name: string) => [...parents.values()].includes(name);

  /** Closes each popup by a press beside it or, if it stays open, by its last button. */
  const closePopups = async () => {
    for (let tries = 0; tries < 10; tries += 1) {
      const around = phone.popups().at(-1);
      if (!around) return;
      const last = phone.controls().at(-1)?.node;
      await phone.press(tries % 2 && last ? last : around);
      await phone.advance(SETTLE_TIME);
    }
    const picture = 'dist/phone-faults/popup.png';
    await savePicture(phone.drawing(), picture);
    assert.fail(`a popup stays open on ${phone.currentRoute()}; see ${picture}`);
  };

  const open = async (name: string) => {
    await closePopups();
    const way = [name];
    for (let holder = parents.get(name); holder; holder = parents.get(holder)) way.unshift(holder);
    for (const route of ['Home', ...way]) {
      phone.openRoute(route, JSON.stringify(parameters[route]));
      await phone.advance(100);
    }
    await phone.advance(SETTLE_TIME);
    addRoutes(phone.navigationState());
  };

  /** Opens the chosen screens one by one; without a choice, one of `shares` equal parts of all screens. */
  async function* openEach(part = 0, parts = 1) {
    if (chosen?.some((name) => !parents.has(name))) for (const holder of NESTED_NAVIGATORS) await open(holder);
    const unknown = chosen?.filter((name) => !parents.has(name));
    assert.deepEqual(unknown ?? [], [], 'no screens have these names');
    // Routes that are found later are inside a screen of this part, so they belong to it.
    const others = [...parents.keys()].filter((_, index) => index % parts !== part);
    for (const name of parents.keys()) {
      if (chosen ? !chosen.includes(name) : others.includes(name) || isNavigator(name)) continue;
      await open(name);
      yield name;
    }
  }

  return { openEach, open, closePopups, isNavigator, parentOf: (name: string) => parents.get(name) };
}
