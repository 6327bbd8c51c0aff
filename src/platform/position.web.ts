export type Position = { latitude: number; longitude: number };

/** One reading of the device's position; `maximumAge` and `timeout` in milliseconds. */
export const getPosition = (options: { maximumAge: number; timeout: number }) =>
  new Promise<Position>((resolve, reject) => {
    if (!globalThis.navigator?.geolocation) throw new Error('위치를 확인할 수 없습니다.');
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      reject,
      { ...options, enableHighAccuracy: false },
    );
  });
