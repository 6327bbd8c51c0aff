import { dismissAllNotificationsAsync, setBadgeCountAsync } from 'expo-notifications';

/** Removes the number from the application's icon, and its messages from the phone's list. */
export function clearBadge() {
  setBadgeCountAsync(0).catch(() => undefined);
  dismissAllNotificationsAsync().catch(() => undefined); // an iPhone that shows no numbers would keep them
}
