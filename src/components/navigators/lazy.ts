import { createElement, lazy as reactLazy, useState, type ComponentType } from 'react';

let retryRound = 0;
/** Lets screens whose code failed to load try again when they are mounted next. */
export const allowRetry = () => void (retryRound += 1);

type Lazy<Props> = ComponentType<Props> & {
  /** Loads the code before the screen is opened. */ fetch: () => Promise<unknown>;
};

/** A screen whose code loads when it first opens, or earlier by `fetch`. React's `lazy` would never retry a failure. */
export function lazy<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>): Lazy<Props> {
  let failedRound = Infinity;
  let loaded: ComponentType<Props> | undefined;
  const fetch = async () => {
    const module = await load().catch(load);
    loaded = module.default;
    return module;
  };
  const createLazy = () =>
    reactLazy(() =>
      fetch().catch((failure) => {
        failedRound = retryRound;
        throw failure;
      }),
    ) as unknown as ComponentType<Props>;
  let current = createLazy();

  function LazyScreen(props: Props) {
    // Loaded code renders without React's `lazy`, which would delay it. The choice is kept while the screen is mounted:
    // another component would mount it again.
    const [screen] = useState(() => {
      if (failedRound < retryRound) {
        failedRound = Infinity;
        current = createLazy();
      }
      return { component: loaded ?? current };
    });
    return createElement(screen.component, props);
  }
  return Object.assign(LazyScreen, { fetch });
}
