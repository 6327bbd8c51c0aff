import { useState } from 'react';

/** At most one request in this time for each thing picked. */
const WINDOW = 1000;

type Change = {
  picked: boolean;
  send: (picked: boolean) => Promise<unknown>;
  /** Told the state that the server keeps. */
  onRefused: (kept: boolean) => void;
};

/** Taps that are on their way to the server, by what they pick. */
const bursts = new Map<string, { next?: Change; kept: boolean }>();

/** Sends the first change at once and of those that follow only the last, one after the other. */
async function report(id: string, change: Change) {
  const running = bursts.get(id);
  if (running) {
    running.next = change;
    return;
  }
  const burst: { next?: Change; kept: boolean } = { next: change, kept: !change.picked };
  bursts.set(id, burst);
  while (burst.next) {
    const { picked, send, onRefused } = burst.next;
    burst.next = undefined;
    const pause = new Promise((resolve) => setTimeout(resolve, WINDOW));
    try {
      await send(picked);
      burst.kept = picked;
    } catch {
      // A newer tap is sent anyway.
      if (!burst.next) onRefused(burst.kept);
    }
    await pause;
  }
  bursts.delete(id);
}

type PickOptions = {
  /** Kind and number of what is picked, such as "P12". */
  id: string;
  /** What the state was read from, a record or the time of its load: another one sets the heart anew. */
  record: unknown;
  picked: boolean | undefined;
  send: (picked: boolean) => Promise<unknown>;
  /** Told the state that the server keeps; screens may load their record again. */
  onRefused?: (kept: boolean) => void;
};

/**
 * A heart: it changes at once, tells the server afterwards and takes the server's state when that refuses. Guests are
 * the screen's matter: `if (checkLoginPopup()) toggle()`.
 */
export function usePick({ id, record, picked: stored = false, send, onRefused }: PickOptions) {
  const [state, setState] = useState({ record, picked: stored });
  if (state.record !== record) setState({ record, picked: stored });

  // An answer may come when the row already shows something else.
  const setPicked = (picked: boolean) => setState((now) => (now.record === record ? { record, picked } : now));
  const toggle = () => {
    const picked = !state.picked;
    setPicked(picked);
    void report(id, {
      picked,
      send,
      onRefused: (kept) => {
        setPicked(kept);
        onRefused?.(kept);
      },
    });
  };
  return { picked: state.picked, setPicked, toggle };
}
