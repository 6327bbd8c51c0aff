import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { Emitter } from '@/base/emitter';
import { getItem, setItem } from '@/platform/storage';

type Change<Value> = Value | ((held: Value) => Value);

const save = (key: string, value: unknown) => void setItem(key, JSON.stringify(value));

/** Like `useState`, but the value is stored on the phone and shared by all screens that use the same key. */
export default function useAsyncStorage<Value>(key: string, initialValue: Value, writeInitial = true) {
  const [value, setValue] = useState(initialValue);
  const latest = useRef(initialValue);
  // Whether `value` was read from the phone or set by a screen. Before that it is only the initial value.
  const isSet = useRef(false);

  const update = (next: Value) => {
    isSet.current = true;
    latest.current = next;
    setValue(() => next);
  };

  const onLoaded = useEffectEvent((stored: string | null) => {
    if (isSet.current) return;
    if (stored) update(JSON.parse(stored));
    else if (writeInitial) save(key, latest.current);
  });
  const onChangedElsewhere = useEffectEvent((announced: Value) => update(announced));

  useEffect(() => {
    getItem(key)
      .then((stored) => onLoaded(stored))
      .catch(() => console.warn(`${key}: the stored value cannot be read`));
    const stop = Emitter.add(key, (announced: Value) => onChangedElsewhere(announced));
    return () => void stop();
  }, [key]);

  const change = (next: Change<Value>) => {
    const changed = typeof next === 'function' ? (next as (held: Value) => Value)(latest.current) : next;
    if (isSet.current && Object.is(changed, latest.current)) return;
    update(changed);
    save(key, changed);
    Emitter.emit(key, changed);
  };
  return [value, change] as const;
}
