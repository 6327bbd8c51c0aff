import { checkFlows } from './checkFlows';

checkFlows('ios');
