import { lockAsync, OrientationLock } from 'expo-screen-orientation';

export type ScreenOrientation = 'portrait' | 'landscape';

const locks = { portrait: OrientationLock.PORTRAIT_UP, landscape: OrientationLock.LANDSCAPE };

export const lockOrientation = (orientation: ScreenOrientation) => lockAsync(locks[orientation]);
