import { bundleId } from '@/base/settings';

import { expo } from '../../app.json';

import { getItem, setItem } from './storage';
import { OS } from './system';

const KEY = 'deviceId';

/** A random id that stays the same as long as the browser keeps its storage. */
export async function getUniqueId() {
  const known = await getItem(KEY);
  if (known) return known;
  const made = Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0'));
  await setItem(KEY, made.join(''));
  return made.join('');
}
export const getModel = () => 'Browser';
export const getSystemVersion = () => (OS === 'ios' ? '18.0' : '14');
export const getVersion = () => expo.version;
export const getBundleId = () => bundleId;
