/** Calls listeners by name, at once and in the order in which they were added. */
export function createEmitter() {
  const registry = new Map<string, ((...values: unknown[]) => unknown)[]>();
  return {
    /** The remover takes one registration away and tells whether there was one left. */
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
      // A copy: whoever is added or removed meanwhile counts from the next call on.
      for (const listener of [...(registry.get(name) ?? [])]) listener(...values);
    },
  };
}

/** Announces changed values of the device store and of the developer tool, by their keys. */
export const Emitter = createEmitter();
