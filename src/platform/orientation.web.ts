import { browser } from './browser.web';
import type { ScreenOrientation } from './orientation';

export type { ScreenOrientation } from './orientation';

/** Only some phones' browsers turn by themselves. */
export async function lockOrientation(orientation: ScreenOrientation) {
  const screen = browser.screen?.orientation as { lock?: (to: string) => Promise<void> } | undefined;
  await screen?.lock?.(orientation).catch(() => undefined);
}
