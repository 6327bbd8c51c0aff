import { accounts } from './accounts';
import { cart } from './cart';
import { certification } from './certification';
import { finder } from './finder';
import { mall } from './mall';
import type { Routes } from './route';
import { settings } from './settings';
import { start } from './start';

/** Every call that is answered; each area has its own file. */
export const routes: Routes = { ...start, ...accounts, ...certification, ...settings, ...finder, ...mall, ...cart };
