export const RESULTS = {
  UNAVAILABLE: 'unavailable',
  DENIED: 'denied',
  LIMITED: 'limited',
  GRANTED: 'granted',
  BLOCKED: 'blocked',
} as const;
export type PermissionResult = (typeof RESULTS)[keyof typeof RESULTS];

export const PERMISSIONS = {
  IOS: {
    CAMERA: 'ios.CAMERA',
    PHOTO_LIBRARY: 'ios.PHOTO_LIBRARY',
    PHOTO_LIBRARY_ADD_ONLY: 'ios.PHOTO_LIBRARY_ADD_ONLY',
    LOCATION_WHEN_IN_USE: 'ios.LOCATION_WHEN_IN_USE',
  },
  ANDROID: {
    CAMERA: 'android.CAMERA',
    READ_MEDIA_IMAGES: 'android.READ_MEDIA_IMAGES',
    WRITE_EXTERNAL_STORAGE: 'android.WRITE_EXTERNAL_STORAGE',
    ACCESS_FINE_LOCATION: 'android.ACCESS_FINE_LOCATION',
    POST_NOTIFICATIONS: 'android.POST_NOTIFICATIONS',
  },
} as const;
type Names = typeof PERMISSIONS;
export type Permission = Names['IOS'][keyof Names['IOS']] | Names['ANDROID'][keyof Names['ANDROID']];
