import { useEffect, useState } from 'react';

import { getItem, setItem } from '@/platform/storage';

const KEY = '_DevTool_';
const WRITE_DELAY = 1000;

let value: Record<string, unknown> = {};
let timeout: ReturnType<typeof setTimeout> | undefined;

async function load() {
  const stored: unknown = JSON.parse((await getItem(KEY)) || '{}');
  // Settings that were changed while this loaded are newer than the stored ones.
  if (typeof stored === 'object' && !Array.isArray(stored)) value = { ...stored, ...value };
}

/** The panel's settings: one object in memory, which is stored a second after the last change. */
export const ASStore = {
  /** Resolves once the stored settings are loaded, or couldn't be read. */
  loaded: load().catch(() => undefined),
  get: (key: string) => value[key],
  set(key: string, next: unknown) {
    value = { ...value, [key]: next };
    clearTimeout(timeout);
    timeout = setTimeout(() => void write(), WRITE_DELAY);
  },
};

async function write() {
  await ASStore.loaded;
  await setItem(KEY, JSON.stringify(value));
}

/** A state that is stored among the panel's settings. A stored value that is falsy gives way to the default. */
export function useASStoredState<Value>(key: string, defaultValue: Value) {
  const [state, setState] = useState(() => (ASStore.get(key) || defaultValue) as Value);
  useEffect(() => ASStore.set(key, state), [key, state]);
  return [state, setState] as const;
}
