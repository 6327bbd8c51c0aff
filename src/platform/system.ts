import { Platform } from 'react-native';

export type PhoneSystem = 'android' | 'ios';

/** The phone system that the application behaves for. */
export const OS = (Platform.OS === 'ios' ? 'ios' : 'android') as PhoneSystem;
/** Android's API level; 0 on other systems. */
export const apiLevel = Platform.OS === 'android' ? Platform.Version : 0;
