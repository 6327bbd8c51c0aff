import { checkPhone } from './checkPhone';

checkPhone('android');
