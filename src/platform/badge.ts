import { setBadgeCountAsync } from 'expo-notifications';

/** Removes the number from the application's icon. */
export const clearBadge = () => void setBadgeCountAsync(0).catch(() => undefined);
