import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';

import { withTimeout } from '@/base/withTimeout';

export type Position = { latitude: number; longitude: number };

/** Reads the device's position once; `maximumAge` and `timeout` are in milliseconds. */
export async function getPosition({ maximumAge, timeout }: { maximumAge: number; timeout: number }): Promise<Position> {
  const known = await getLastKnownPositionAsync({ maxAge: maximumAge });
  if (known) return known.coords;
  const found = await withTimeout(getCurrentPositionAsync({ accuracy: Accuracy.Balanced }), timeout);
  if (!found) throw new Error('위치를 확인할 수 없습니다.');
  return found.coords;
}
