import { clamp } from '@/base/clamp';

import { useASStoredState } from './ASStore';
import { Button } from './Button';

/** The stored font size of a window, and the buttons that change it. */
export function useFontSize(key: string, defaultSize: number) {
  const [fontSize, setFontSize] = useASStoredState(key, defaultSize);
  const step = (by: number) => setFontSize((size) => clamp(size + by, 7, 24));
  const buttons = (
    <>
      <Button onPress={() => step(1)}>+</Button>
      <Button onPress={() => step(-1)}>-</Button>
    </>
  );
  return { fontSize, fontSizeButtons: buttons };
}
