import { fetch as fetchNetwork } from '@react-native-community/netinfo';
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Paths } from 'expo-file-system';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { getBundleId, getModel, getSystemVersion, getVersion } from './device';
import { OS } from './system';

type Memory = { memory?: { usedJSHeapSize?: number } };
/** The highest status bar of a screen without a notch. */
const PLAIN_BAR = 24;

/** What a developer may ask about the build and the device. */
export const deviceFacts = {
  getVersion: async () => getVersion(),
  getBuildNumber: async () => Application.nativeBuildVersion ?? '',
  getBundleId: async () => getBundleId(),
  getDeviceId: async () => String(Device.modelId ?? Device.designName ?? ''),
  getAndroidId: async () => (OS === 'android' ? Application.getAndroidId() : ''),
  /** In bytes, like the next two. */
  getUsedMemory: async () => (performance as Memory).memory?.usedJSHeapSize ?? 0,
  getTotalMemory: async () => Device.totalMemory ?? 0,
  getFreeDiskStorage: async () => Paths.availableDiskSpace,
  getIpAddress: async () => {
    const { details } = await fetchNetwork();
    return details && 'ipAddress' in details ? (details.ipAddress ?? '') : '';
  },
  /** Phones tell no application its real one. */
  getMacAddress: async () => '02:00:00:00:00:00',
  hasNotch: async () => (initialWindowMetrics?.insets.top ?? 0) > PLAIN_BAR,
  getBrand: async () => Device.brand ?? '',
  getModel: async () => getModel(),
  getDeviceName: async () => Device.deviceName ?? '',
  getSystemName: async () => Device.osName ?? '',
  getSystemVersion: async () => getSystemVersion(),
};
