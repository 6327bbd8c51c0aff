import { get } from './call';

/** One video of the channel. */
export type TubeRecord = {
  tubeNo: number | string;
  sj: string;
  dc: string;
  fileUrl: string;
  thumbUrl: string;
  /** Running time in seconds. */
  revivTime: number | string;
  /** Flag letters: "B" best, "P" premium, "N" new. */
  tubeTy: string;
};

/** The member's playlist. */
export const getTubePickList = () => get<TubeRecord[]>('/v1/tube/pick-list');
