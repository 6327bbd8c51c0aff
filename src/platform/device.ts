import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** An id that stays the same as long as the application is installed. */
export const getUniqueId = async () =>
  (Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? '';
export const getModel = () => Device.modelName ?? '';
export const getSystemVersion = () => Device.osVersion ?? '';
export const getVersion = () => Application.nativeApplicationVersion ?? '';
export const getBundleId = () => Application.applicationId ?? '';
