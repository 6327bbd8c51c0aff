import { checkFlows } from './checkFlows';

checkFlows('android');
