import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  requestPermission,
} from '@react-native-firebase/messaging';

export type PushMessage = { notification?: { title?: string; body?: string } };

/** Asks the member whether notifications may be shown. */
export const requestPushPermission = async (): Promise<void> => void (await requestPermission(getMessaging()));
/** The address of this device at the push service. */
export const getPushToken = (): Promise<string> => getToken(getMessaging());

/** The notification whose tap started the application. */
export const getInitialPush = (): Promise<PushMessage | null> => getInitialNotification(getMessaging());
/** Messages that arrive while the application is in use. */
export const watchPushes = (listener: (message: PushMessage) => void) => onMessage(getMessaging(), listener);
/** Notifications tapped while the application is in the background. */
export const watchOpenedPushes = (listener: (message: PushMessage) => void) =>
  onNotificationOpenedApp(getMessaging(), listener);
