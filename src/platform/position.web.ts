import { withTimeout } from '@/base/withTimeout';

import { positionAnswered } from './permissions.web';

export type Position = { latitude: number; longitude: number };

/** One reading of the device's position; `maximumAge` and `timeout` in milliseconds. */
export async function getPosition({ maximumAge, timeout }: { maximumAge: number; timeout: number }): Promise<Position> {
  const reading = positionAnswered().then(
    () =>
      new Promise<GeolocationPosition>((resolve, reject) => {
        navigator.geolocation.getCurrentPosition(resolve, reject, { maximumAge, timeout, enableHighAccuracy: false });
      }),
  );
  // The browser's own limit doesn't count while it asks whether the position may be read.
  const found = await withTimeout(reading, timeout);
  if (!found) throw new Error('위치를 확인할 수 없습니다.');
  return { latitude: found.coords.latitude, longitude: found.coords.longitude };
}
