import { checkPhone } from './checkPhone';

checkPhone('ios', 1);
