import { useEffect } from 'react';

import { createEmitter } from './emitter';

/** By which screens that don't hold each other tell each other what happened. */
export const EventBus = createEmitter();
export const { emit } = EventBus;

/**
 * Listens while the component is mounted. A new name counts only together with a new listener, so a row that a list
 * uses again for another record needs that record's key.
 */
export function useEventEmitter<Values extends unknown[]>(name: string, listener: (...values: Values) => unknown) {
  useEffect(() => {
    const remove = EventBus.add(name, listener);
    return () => void remove();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the listener alone renews the subscription
  }, [listener]);
}
