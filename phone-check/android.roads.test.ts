import { checkRoads } from './checkRoads';

checkRoads('android');
