import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard } from 'react-native';

import { rememberPlace } from '@/components/overlays/rememberPlace';

/**
 * For a button that opens a list of options. If it is pressed before they are loaded, the list opens as soon as they
 * are, unless the parent has gone on to something else.
 */
export function useOpenWhenLoaded(isReady: boolean, open: () => unknown) {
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
    Keyboard.dismiss(); // as an opening list does
    isWanted.current = rememberPlace();
  };
}
