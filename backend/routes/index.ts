import { accounts } from './accounts';
import { booking } from './booking';
import { cart } from './cart';
import { certification } from './certification';
import { checkout } from './checkout';
import { children } from './children';
import { choosers } from './choosers';
import { community } from './community';
import { fees } from './fees';
import { finder } from './finder';
import { help } from './help';
import { home } from './home';
import { mall } from './mall';
import { mypage } from './mypage';
import { orders } from './orders';
import { reviews } from './reviews';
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
  ...community,
  ...choosers,
  ...help,
  ...mypage,
  ...reviews,
  ...fees,
};
