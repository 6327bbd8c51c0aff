import { checkRoads } from './checkRoads';

checkRoads('ios');
