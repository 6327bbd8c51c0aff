import { YesNo } from '@/base/utils';
import type { MissionCell } from '@/components/campaigns/MissionIcons';

/** Missions that are completed step by step. */
const counting: readonly unknown[] = ['MISN02', 'MISN08', 'MISN11', 'MISN18', 'MISN14'];

/** How far the member has come on the way to a badge; nothing where there is no way to show, or it is done. */
export function progressOf({ misnId, comptStdrCnt = 0, userIngCnt = 0 }: MissionCell) {
  const done = Math.min(comptStdrCnt, userIngCnt);
  return counting.includes(misnId) && comptStdrCnt > 1 && comptStdrCnt > done ? { done, all: comptStdrCnt } : undefined;
}

/** Whether the popup of a mission has its button. */
export function hasButton({ btnAt, userComptAt, directButtonSpecificCondtion: own }: MissionCell) {
  return own ? own(btnAt, userComptAt) : YesNo(btnAt) && !YesNo(userComptAt);
}
