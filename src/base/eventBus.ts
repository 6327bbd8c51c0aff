import { useEffect, useEffectEvent, useId } from 'react';

import { createEmitter } from './emitter';

/** Carries events between screens when neither of them contains the other. */
export const EventBus = createEmitter();

/** The name of an event. Its type also says which values the event carries. */
export type EventName<Values extends unknown[] = []> = string & { readonly values?: (...values: Values) => void };

export const emit = <Values extends unknown[]>(name: EventName<Values>, ...values: Values) =>
  EventBus.emit(name, ...values);

/**
 * Listens while the component is mounted. A changed name takes effect only together with a changed listener, so a list
 * row that is recycled for another record needs that record's `key`.
 */
export function useEventEmitter<Values extends unknown[]>(
  name: EventName<Values>,
  listener: (...values: Values) => unknown,
) {
  const subscribe = useEffectEvent(() => EventBus.add(name, listener));
  useEffect(() => {
    const remove = subscribe();
    return () => void remove();
  }, [listener]);
}

/** Makes an event name to pass to another screen as a route parameter: that screen emits its result under this name. */
export function useResultEvent<Values extends unknown[]>(listener: (...values: Values) => unknown): EventName<Values> {
  const name: EventName<Values> = `Result${useId()}`;
  useEventEmitter(name, listener);
  return name;
}
