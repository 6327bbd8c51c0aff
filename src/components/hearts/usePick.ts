import { useEffect, useEffectEvent, useState } from 'react';

import ApiClient from '@/api/client';

/** At most one request in this time for each thing picked, unless its owner asks for another. */
const WINDOW = 1000;

type Change = {
  picked: boolean;
  window: number;
  send: (picked: boolean) => Promise<unknown>;
  /** Told the state that the server keeps, and why. */
  onRefused: (kept: boolean, failure: unknown) => void;
};

type Burst = { next?: Change; kept: boolean; sending: boolean };
/** Taps that are on their way to the server, by what they pick. */
const bursts = new Map<string, Burst>();
/** How long after a tap an answer may still come, on a slow line, that was asked for before it. */
const LATE = 30_000;
/** The latest taps, and until when a record may tell the state before them. */
const taps = new Map<string, { picked: boolean; until: number }>();
const tapOn = (id: string) => {
  const tap = taps.get(own(id));
  return tap && performance.now() < tap.until ? tap.picked : undefined;
};

const isSent = () => [...bursts.values()].every(({ next, sending }) => !next && !sending);
const waiting: (() => void)[] = [];
/** Resolves once the server has answered for every tap so far: a list asked for earlier may still hold the old state. */
export const picksSent = async () => {
  if (!isSent()) await new Promise<void>((resolve) => waiting.push(resolve));
};

/** A tap is its member's, and nothing to whoever is there next. */
const own = (id: string) => `${ApiClient.member} ${id}`;

function take(burst: Burst) {
  const { next } = burst;
  burst.next = undefined;
  return next;
}

/** Sends the first change at once and of those that follow only the last, one after the other. */
export async function sendPick(what: string, change: Change) {
  const id = own(what);
  const isHers = () => own(what) === id;
  taps.set(id, { picked: change.picked, until: Infinity });
  const running = bursts.get(id);
  if (running) {
    running.next = change;
    return;
  }
  const burst: Burst = { next: change, kept: !change.picked, sending: false };
  bursts.set(id, burst);
  for (let taken = take(burst); taken && isHers(); taken = take(burst)) {
    const { picked, window, send, onRefused } = taken;
    burst.sending = true;
    const pause = new Promise((resolve) => setTimeout(resolve, window));
    try {
      await send(picked);
      burst.kept = picked;
    } catch (failure) {
      // A newer tap is sent anyway.
      if (!burst.next && isHers()) {
        taps.delete(id);
        onRefused(burst.kept, failure);
      }
    }
    burst.sending = false;
    if (isSent()) waiting.splice(0).forEach((resolve) => resolve());
    await pause;
  }
  bursts.delete(id);
  const last = taps.get(id);
  if (last) last.until = performance.now() + LATE;
}

type PickOptions = {
  /** Kind and number of what is picked, such as "P12". */
  id: string;
  /** What the state was read from, a record or the time of its load: another one sets the heart anew. */
  record: unknown;
  picked: boolean | undefined;
  /** How many members picked it, this one included. */
  count?: number;
  /** Milliseconds between two requests. */
  window?: number;
  send: (picked: boolean) => Promise<unknown>;
  /** Brings what was loaded in step with what is shown: a row that scrolls away and back is drawn from there. */
  keep?: (picked: boolean, count: number) => void;
  /** Told the state that the server keeps, and why; screens may load their record again. */
  onRefused?: (kept: boolean, failure: unknown) => void;
};

/**
 * A heart or a like: it changes at once, tells the server afterwards and takes the server's state when that refuses.
 * Guests are the screen's matter: `asMember(toggle)`.
 */
export function usePick({
  id,
  record,
  picked: stored = false,
  count: storedCount = 0,
  window = WINDOW,
  send,
  keep,
  onRefused,
}: PickOptions) {
  // A record that was loaded while a tap is under way doesn't know of it.
  const begin = () => {
    const picked = tapOn(id) ?? stored;
    return { record, picked, count: countWith(picked, { picked: stored, count: storedCount }) };
  };
  const [state, setState] = useState(begin);
  if (state.record !== record) setState(begin);
  const correct = useEffectEvent(() => {
    if (state.picked !== stored) keep?.(state.picked, state.count);
  });
  useEffect(() => correct(), [record]);

  // An answer may come when the row already shows something else.
  const setPicked = (picked: boolean) =>
    setState((now) => (now.record === record ? { record, picked, count: countWith(picked, now) } : now));
  const change = (picked: boolean) => {
    setPicked(picked);
    keep?.(picked, countWith(picked, state));
  };
  const toggle = () => {
    const picked = !state.picked;
    change(picked);
    void sendPick(id, {
      picked,
      window,
      send,
      onRefused: (kept, failure) => {
        change(kept);
        onRefused?.(kept, failure);
      },
    });
  };
  return { picked: state.picked, count: state.count, setPicked, toggle };
}

/** The number of members once this one is or isn't among them. */
const countWith = (picked: boolean, now: { picked: boolean; count: number }) =>
  Math.max(0, now.count + Number(picked) - Number(now.picked));
