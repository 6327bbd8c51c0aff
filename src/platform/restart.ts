import { reloadAppAsync } from 'expo';

/** Loads the application's scripts anew and starts them. */
export const restart = () => reloadAppAsync();
