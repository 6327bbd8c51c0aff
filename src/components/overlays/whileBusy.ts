import { untilShown } from '@/api/queries';
import { currentScreen, navigationContainerRef } from '@/navigation/navigation';

import Spinner, { SpinnerPortalRef } from './Spinner';

/**
 * Covers the application until the work has ended, well or not, or the screen that it belongs to has been left: the one
 * in front, if no other is named.
 */
export async function whileBusy<Result>(work: Promise<Result>, screen = currentScreen()) {
  const spinner = Spinner.show();
  const uncover = () => {
    if (spinner) SpinnerPortalRef.current?.remove(spinner);
  };
  const stop = navigationContainerRef.addListener('state', () => {
    if (currentScreen() !== screen) uncover();
  });
  try {
    const result = await work;
    await untilShown(); // who goes back now finds nothing old
    return result;
  } finally {
    stop();
    uncover();
  }
}
