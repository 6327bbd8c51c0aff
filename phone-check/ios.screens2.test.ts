import { checkScreens } from './checkScreens';

checkScreens('ios', 1);
