import { NotReady } from '../NotReady';

export const TubeYelu = NotReady;
export const TubePick = NotReady;
export const TubeSearch = NotReady;
export const TubePlayer = NotReady;
export const TubeParentLock = NotReady;
