import { checkScreens } from './checkScreens';

checkScreens('android', 1);
