import { checkPhone } from './checkPhone';

checkPhone('ios');
