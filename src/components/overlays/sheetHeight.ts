import { useId, useLayoutEffect, useSyncExternalStore } from 'react';

import { createEmitter } from '@/base/emitter';

const heights = new Map<string, number>();
const changes = createEmitter();

/** Reports the height of an open sheet; 0 while it is hidden or closing. */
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

/** The height of the highest open sheet, whose buttons toasts must not cover. */
export const useSheetHeight = () =>
  useSyncExternalStore(
    (listener) => changes.add('change', listener),
    () => Math.max(0, ...heights.values()),
  );
