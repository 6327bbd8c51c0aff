import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard } from 'react-native';

import { rememberPlace } from '@/components/overlays/rememberPlace';

/**
 * For a button that offers choices: pressed before they have come, it opens them once they are there, unless the parent
 * has gone on to something else.
 */
export function useOnceReady(isReady: boolean, open: () => unknown) {
  const isWanted = useRef<() => boolean>(undefined);
  const openLate = useEffectEvent(() => {
    if (isWanted.current?.()) open();
    isWanted.current = undefined;
  });
  useEffect(() => {
    if (isReady) openLate();
  }, [isReady]);
  return () => {
    if (isReady) return void open();
    Keyboard.dismiss(); // as any list does
    isWanted.current = rememberPlace();
  };
}
