export type PhoneSystem = 'android' | 'ios';

/** A browser counts as Android, or as iOS when its address says `?os=ios`. */
export const OS: PhoneSystem = new URLSearchParams(globalThis.location?.search).get('os') === 'ios' ? 'ios' : 'android';
export const apiLevel = OS === 'android' ? 34 : 0;
