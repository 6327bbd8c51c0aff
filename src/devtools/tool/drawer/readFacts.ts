import { deviceFacts as device } from '@/platform/deviceFacts';

import { getByteSizeAdjust } from '../texts';

export type Fact = { name: string; value: string };

const reads: [string, () => Promise<unknown>][] = [
  ['VERSION', device.getVersion],
  ['BUILD NUMBER', device.getBuildNumber],
  ['BUNDLE ID', device.getBundleId],
  ['DEVICE ID', device.getDeviceId],
  ['ANDROID ID', device.getAndroidId],
  ['USED MEMORY', async () => getByteSizeAdjust(await device.getUsedMemory())],
  ['TOTAL MEMORY', async () => getByteSizeAdjust(await device.getTotalMemory())],
  ['FREE DISKSPACE', async () => getByteSizeAdjust(await device.getFreeDiskStorage())],
  ['IP ADDRESS', device.getIpAddress],
  ['MAC ADDRESS', device.getMacAddress],
  ['HAS NOTCH', device.hasNotch],
  ['BRAND', device.getBrand],
  ['MODEL', device.getModel],
  ['DEVICE NAME', device.getDeviceName],
  ['SYSTEM NAME', device.getSystemName],
  ['SYSTEM VERSION', device.getSystemVersion],
];

/** Reads all facts about the device. Rejects if one of them can't be read. */
export async function readFacts() {
  const facts: Fact[] = [];
  for (const [name, read] of reads) facts.push({ name, value: String(await read()) });
  return facts;
}
