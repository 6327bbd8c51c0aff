import { NotReady } from '../NotReady';

export const YeluMission = NotReady;
export const Event = NotReady;
export const EventDetail = NotReady;
export const EventVote = NotReady;
