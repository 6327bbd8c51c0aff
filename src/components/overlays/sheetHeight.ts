import { useId, useLayoutEffect, useSyncExternalStore } from 'react';

import { createEmitter } from '@/base/emitter';

const heights = new Map<string, number>();
const changes = createEmitter();

/** Tells how far an open sheet goes up from the window's foot or the keyboard; 0 when it isn't in the way. */
export function useReportSheetHeight(height: number) {
  const id = useId();
  useLayoutEffect(() => {
    heights.set(id, height);
    changes.emit('change');
    return () => {
      heights.delete(id);
      changes.emit('change');
    };
  }, [id, height]);
}

/** How far the highest open sheet goes up, for what must leave its total and its buttons free. */
export const useSheetHeight = () =>
  useSyncExternalStore(
    (told) => changes.add('change', told),
    () => Math.max(0, ...heights.values()),
  );
