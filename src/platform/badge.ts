import { setBadgeCountAsync } from 'expo-notifications';

/** Takes the number off the application's icon. */
export const clearBadge = () => void setBadgeCountAsync(0).catch(() => undefined);
