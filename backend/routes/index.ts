import { accounts } from './accounts';
import { booking } from './booking';
import { cart } from './cart';
import { certification } from './certification';
import { checkout } from './checkout';
import { children } from './children';
import { finder } from './finder';
import { home } from './home';
import { mall } from './mall';
import { orders } from './orders';
import type { Routes } from './route';
import { settings } from './settings';
import { start } from './start';
import { tube } from './tube';

/** Every call that is answered; each area has its own file. */
export const routes: Routes = {
  ...start,
  ...accounts,
  ...certification,
  ...settings,
  ...finder,
  ...home,
  ...mall,
  ...cart,
  ...checkout,
  ...orders,
  ...booking,
  ...children,
  ...tube,
};
