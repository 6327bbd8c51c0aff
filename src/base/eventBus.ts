import { useEffect, useEffectEvent, useId } from 'react';

import { createEmitter } from './emitter';

/** By which screens that don't hold each other tell each other what happened. */
export const EventBus = createEmitter();

/** The name of an event, which also knows what the event carries. */
export type EventName<Told extends unknown[] = []> = string & { readonly told?: (...told: Told) => void };

export const emit = <Told extends unknown[]>(name: EventName<Told>, ...told: Told) => EventBus.emit(name, ...told);

/**
 * Listens while the component is mounted. A new name counts only together with a new listener, so a row that a list
 * uses again for another record needs that record's key.
 */
export function useEventEmitter<Told extends unknown[]>(name: EventName<Told>, listener: (...told: Told) => unknown) {
  const subscribe = useEffectEvent(() => EventBus.add(name, listener));
  useEffect(() => {
    const remove = subscribe();
    return () => void remove();
  }, [listener]);
}

/** The name of an event for a screen that is opened from here, as a route parameter: it hands its results back by it. */
export function useResultEvent<Told extends unknown[]>(listener: (...told: Told) => unknown): EventName<Told> {
  const name: EventName<Told> = `Result${useId()}`;
  useEventEmitter(name, listener);
  return name;
}
