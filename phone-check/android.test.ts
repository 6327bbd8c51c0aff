import { checkPhone } from './checkPhone';

checkPhone('android', 0);
