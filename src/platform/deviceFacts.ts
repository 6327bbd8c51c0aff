import { fetch as fetchNetwork } from '@react-native-community/netinfo';
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Paths } from 'expo-file-system';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { getBundleId, getModel, getSystemVersion, getVersion } from './device';
import { OS } from './system';

type Memory = { memory?: { usedJSHeapSize?: number } };
/** Screens with a notch have a higher status bar than this, in points. */
const BAR_WITHOUT_NOTCH = 24;

/** Facts about the build and the device, for the developer tool. */
export const deviceFacts = {
  getVersion: async () => getVersion(),
  getBuildNumber: async () => Application.nativeBuildVersion ?? '',
  getBundleId: async () => getBundleId(),
  getDeviceId: async () => String(Device.modelId ?? Device.designName ?? ''),
  getAndroidId: async () => (OS === 'android' ? Application.getAndroidId() : ''),
  /** This and the next two are in bytes. */
  getUsedMemory: async () => (performance as Memory).memory?.usedJSHeapSize ?? 0,
  getTotalMemory: async () => Device.totalMemory ?? 0,
  getFreeDiskStorage: async () => Paths.availableDiskSpace,
  getIpAddress: async () => {
    const { details } = await fetchNetwork();
    return details && 'ipAddress' in details ? (details.ipAddress ?? '') : '';
  },
  /** Phones hide their real address from applications and give this one. */
  getMacAddress: async () => '02:00:00:00:00:00',
  hasNotch: async () => (initialWindowMetrics?.insets.top ?? 0) > BAR_WITHOUT_NOTCH,
  getBrand: async () => Device.brand ?? '',
  getModel: async () => getModel(),
  getDeviceName: async () => Device.deviceName ?? '',
  getSystemName: async () => Device.osName ?? '',
  getSystemVersion: async () => getSystemVersion(),
};
