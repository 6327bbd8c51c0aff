import { useEffect, useState } from 'react';

import { getItem, setItem } from '@/platform/storage';

const KEY = '_DevTool_';
const WRITE_DELAY = 1000;

let value: Record<string, unknown> = {};
let timeout: ReturnType<typeof setTimeout> | undefined;

async function load() {
  const stored: unknown = JSON.parse((await getItem(KEY)) || '{}');
  // What was changed in the meantime is newer.
  if (typeof stored === 'object' && !Array.isArray(stored)) value = { ...stored, ...value };
}

/** All settings of the tool: one object in memory, written as a whole a second after the last change. */
export const ASStore = {
  /** Settles once the settings of the last run are there, or can't be read. */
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
  await setItem(KEY, JSON.stringify(value)).catch(() => undefined);
}

/** A setting that outlives the run. An empty or zero one counts as none. */
export function useASStoredState<Value>(key: string, defaultValue: Value) {
  const [held, setHeld] = useState(() => (ASStore.get(key) || defaultValue) as Value);
  useEffect(() => ASStore.set(key, held), [key, held]);
  return [held, setHeld] as const;
}
