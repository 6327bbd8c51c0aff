import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { Emitter } from '@/base/emitter';
import { getItem, setItem } from '@/platform/storage';

type Change<Value> = Value | ((held: Value) => Value);

const store = (key: string, value: unknown) => void setItem(key, JSON.stringify(value)).catch(() => undefined);

/** A value that outlives the application and is the same on every screen that holds it. */
export default function useAsyncStorage<Value>(key: string, initialValue: Value, writeInitial = true) {
  const [value, setValue] = useState(initialValue);
  const latest = useRef(initialValue);
  // Until the first read is done, or made needless by a new value, the held one says nothing about the stored one.
  const known = useRef(false);

  const hold = (next: Value) => {
    known.current = true;
    latest.current = next;
    setValue(() => next);
  };

  const takeStored = useEffectEvent((stored: string | null) => {
    if (known.current) return;
    if (stored) hold(JSON.parse(stored));
    else if (writeInitial) store(key, latest.current);
  });
  const takeAnnounced = useEffectEvent((announced: Value) => hold(announced));

  useEffect(() => {
    getItem(key)
      .then((stored) => takeStored(stored))
      .catch(() => console.warn(`${key}: the stored value cannot be read`));
    const stop = Emitter.add(key, (announced: Value) => takeAnnounced(announced));
    return () => void stop();
  }, [key]);

  const change = (next: Change<Value>) => {
    const changed = typeof next === 'function' ? (next as (held: Value) => Value)(latest.current) : next;
    if (known.current && Object.is(changed, latest.current)) return;
    hold(changed);
    store(key, changed);
    Emitter.emit(key, changed);
  };
  return [value, change] as const;
}
