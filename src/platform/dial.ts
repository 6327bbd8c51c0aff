import { openAddress } from './openAddress';

/** Opens the dialler with a number; false when the device has none. */
export const dial = (number: string) => openAddress(`tel:${number.replace(/[^\d+*#]/g, '')}`);
