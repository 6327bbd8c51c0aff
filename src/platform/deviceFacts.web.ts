import { browser } from './browser.web';
import { getBundleId, getModel, getSystemVersion, getUniqueId, getVersion } from './device.web';
import { OS } from './system.web';

type Memory = { memory?: { usedJSHeapSize?: number } };
const GB = 1024 ** 3;

/** Facts about the build and the device, for the developer tool, as far as browsers know them. */
export const deviceFacts = {
  getVersion: async () => getVersion(),
  getBuildNumber: async () => '1',
  getBundleId: async () => getBundleId(),
  getDeviceId: async () => getModel(),
  getAndroidId: async () => (OS === 'android' ? getUniqueId() : ''),
  /** This and the next two are in bytes. */
  getUsedMemory: async () => (performance as Memory).memory?.usedJSHeapSize ?? 0,
  getTotalMemory: async () => ((navigator as { deviceMemory?: number }).deviceMemory ?? 0) * GB,
  getFreeDiskStorage: async () => {
    const { quota = 0, usage = 0 } = (await browser.navigator?.storage?.estimate()) ?? {};
    return quota - usage;
  },
  getIpAddress: async () => '',
  getMacAddress: async () => '02:00:00:00:00:00',
  hasNotch: async () => false,
  getBrand: async () => 'Browser',
  getModel: async () => getModel(),
  getDeviceName: async () => navigator.platform,
  getSystemName: async () => (OS === 'ios' ? 'iOS' : 'Android'),
  getSystemVersion: async () => getSystemVersion(),
};
