import { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';

export type Position = { latitude: number; longitude: number };

/** One reading of the device's position; `maximumAge` and `timeout` in milliseconds. */
export async function getPosition({ maximumAge, timeout }: { maximumAge: number; timeout: number }): Promise<Position> {
  const known = await getLastKnownPositionAsync({ maxAge: maximumAge });
  if (known) return known.coords;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('위치를 확인할 수 없습니다.')), timeout);
  });
  try {
    return (await Promise.race([getCurrentPositionAsync({ accuracy: Accuracy.Balanced }), late])).coords;
  } finally {
    clearTimeout(timer);
  }
}
