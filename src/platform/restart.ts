import { reloadAppAsync } from 'expo';

/** Reloads the application's scripts and starts them again. */
export const restart = () => reloadAppAsync();
