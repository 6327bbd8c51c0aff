import { TubeLimitType } from '@/base/constants';
import type { TubeLimit } from '@/store/tubeYelu';

/** The shortest time that can be set, and the time of a record without one. */
export const MIN_MINUTES = 10;

/** Whether a limit is used up. `more`: the played milliseconds that its record doesn't include yet. */
export function isUsedUp({ type, count = 0, playCount = 0, time = MIN_MINUTES, playTime = 0 }: TubeLimit, more = 0) {
  if (type === TubeLimitType.Counter) return playCount > count;
  if (type === TubeLimitType.Timer) return playTime + more > time * 60_000;
  return false;
}

/** What children see once the limit is used up. */
export const LIMIT_REACHED = '약속한 시간이 되어 더 이상 시청할 수 없습니다.';
