import { useId, useLayoutEffect, useSyncExternalStore } from 'react';

import { createEmitter } from '@/base/emitter';

const reaches = new Map<string, number>();
const changes = createEmitter();

/** Tells how far an open sheet reaches up from the window's foot or the keyboard; 0 when it isn't in the way. */
export function useTellReach(height: number) {
  const id = useId();
  useLayoutEffect(() => {
    reaches.set(id, height);
    changes.emit('reach');
    return () => {
      reaches.delete(id);
      changes.emit('reach');
    };
  }, [id, height]);
}

/** The reach of the highest open sheet, for what must leave its total and its buttons free. */
export const useSheetReach = () =>
  useSyncExternalStore(
    (told) => changes.add('reach', told),
    () => Math.max(0, ...reaches.values()),
  );
