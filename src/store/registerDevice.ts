import { setDevice } from '@/api/auth';
import { withTimeout } from '@/base/withTimeout';
import { getUniqueId } from '@/platform/device';
import { getPushToken, requestPushPermission } from '@/platform/push';

/** How long the registration waits for the push service, which some phones never reach. */
const PATIENCE = 5000;

async function getFcmToken() {
  try {
    await requestPushPermission();
    return (await withTimeout(getPushToken(), PATIENCE)) ?? '';
  } catch {
    return '';
  }
}

/** Tells the server where to send the member's messages, unless she `isGone` by the time that this is known. */
export async function registerDevice(isGone: () => boolean) {
  const device = { deviceId: await getUniqueId(), pushToken: await getFcmToken() };
  if (!isGone()) await setDevice(device);
}
