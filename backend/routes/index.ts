import { accounts } from './accounts';
import { start } from './start';
import type { Routes } from './route';

/** Every call that is answered; each area has its own file. */
export const routes: Routes = { ...start, ...accounts };
