import { createElement, lazy as lazyOnce, useState, type ComponentType } from 'react';

let round = 0;
/** Screens whose code could not be fetched try anew when they show next. */
export const fetchAgain = () => void (round += 1);

type Lazy<Props> = ComponentType<Props> & {
  /** Fetches its code before it is needed. */ fetch: () => Promise<unknown>;
};

/** A screen whose code is fetched when it first shows, or ahead. React alone would keep a failed fetch for good. */
export function lazy<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>): Lazy<Props> {
  let failedIn = Infinity;
  let there: ComponentType<Props> | undefined;
  const fetch = async () => {
    const module = await load().catch(load);
    there = module.default;
    return module;
  };
  const attempt = () =>
    lazyOnce(() =>
      fetch().catch((failure) => {
        failedIn = round;
        throw failure;
      }),
    ) as unknown as ComponentType<Props>;
  let current = attempt();

  function LazyScreen(props: Props) {
    // What is there is drawn at once: React holds back whatever it has once waited for. It stays the same for as long
    // as the screen is shown.
    const [screen] = useState(() => {
      if (failedIn < round) {
        failedIn = Infinity;
        current = attempt();
      }
      return { component: there ?? current };
    });
    return createElement(screen.component, props);
  }
  return Object.assign(LazyScreen, { fetch });
}
