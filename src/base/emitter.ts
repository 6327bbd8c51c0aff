/** Makes an event emitter that calls its listeners synchronously, in the order in which they were added. */
export function createEmitter() {
  const registry = new Map<string, ((...values: unknown[]) => unknown)[]>();
  return {
    /** Returns a function that removes the listener once, and returns false when it wasn't there any more. */
    add<Values extends unknown[]>(name: string, listener: (...values: Values) => unknown) {
      const entry = listener as (...values: unknown[]) => unknown;
      const listeners = registry.get(name) ?? [];
      registry.set(name, listeners);
      listeners.push(entry);
      return () => {
        const index = listeners.indexOf(entry);
        if (index >= 0) listeners.splice(index, 1);
        return index >= 0;
      };
    },
    emit(name: string, ...values: unknown[]) {
      // Loops over a copy, so a listener added or removed by another one only affects the next event.
      for (const listener of [...(registry.get(name) ?? [])]) listener(...values);
    },
  };
}

/** Reports changed values of the device storage, under their keys, and the events of the developer tool. */
export const Emitter = createEmitter();
