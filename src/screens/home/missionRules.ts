import { YesNo } from '@/base/utils';
import type { MissionCell } from '@/components/campaigns/MissionIcons';

/** Missions that are completed step by step. */
const stepwiseMissions: readonly unknown[] = ['MISN02', 'MISN08', 'MISN11', 'MISN18', 'MISN14'];

/** The member's progress towards a badge; undefined if the mission is completed or has no steps to count. */
export function progressOf({ misnId, comptStdrCnt = 0, userIngCnt = 0 }: MissionCell) {
  const done = Math.min(comptStdrCnt, userIngCnt);
  return stepwiseMissions.includes(misnId) && comptStdrCnt > 1 && comptStdrCnt > done
    ? { done, all: comptStdrCnt }
    : undefined;
}

/** Whether the popup of a mission has a button. */
export function hasButton({ btnAt, userComptAt, directButtonSpecificCondtion: ownRule }: MissionCell) {
  return ownRule ? ownRule(btnAt, userComptAt) : YesNo(btnAt) && !YesNo(userComptAt);
}
