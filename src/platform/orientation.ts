import { getOrientationAsync, lockAsync, Orientation, OrientationLock } from 'expo-screen-orientation';

export type ScreenOrientation = 'portrait' | 'landscape';

const locks = { portrait: OrientationLock.PORTRAIT_UP, landscape: OrientationLock.LANDSCAPE };
const upright = [Orientation.PORTRAIT_UP, Orientation.PORTRAIT_DOWN];

export const lockOrientation = (orientation: ScreenOrientation) => lockAsync(locks[orientation]);
export const getOrientation = async (): Promise<ScreenOrientation> =>
  upright.includes(await getOrientationAsync()) ? 'portrait' : 'landscape';
