import type { ScreenOrientation } from './orientation';
import { keepPhoneWidth } from './phoneWidth.web';

export type { ScreenOrientation } from './orientation';

/** A wide window gives its whole width to a landscape screen. Only some phones' browsers turn by themselves. */
export async function lockOrientation(orientation: ScreenOrientation) {
  keepPhoneWidth(orientation === 'portrait');
  const screen = globalThis.screen?.orientation as { lock?: (to: string) => Promise<void> } | undefined;
  await screen?.lock?.(orientation).catch(() => undefined);
}
