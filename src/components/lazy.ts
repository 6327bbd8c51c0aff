import { createElement, lazy as lazyOnce, type ComponentType } from 'react';

let round = 0;
/** Screens whose code could not be fetched try anew when they show next. */
export const fetchAgain = () => void (round += 1);

/** A screen whose code is fetched when it first shows. React alone would keep a failed fetch for good. */
export function lazy<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let failedIn = Infinity;
  const attempt = () =>
    lazyOnce(() =>
      load()
        .catch(load)
        .catch((failure) => {
          failedIn = round;
          throw failure;
        }),
    ) as unknown as ComponentType<Props>;
  let current = attempt();

  return function LazyScreen(props: Props) {
    if (failedIn < round) {
      failedIn = Infinity;
      current = attempt();
    }
    return createElement(current, props);
  };
}
