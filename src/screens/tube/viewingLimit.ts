import { TubeLimitType } from '@/base/constants';
import type { TubeLimit } from '@/store/tubeYelu';

/** Allowed when the record names none. */
export const LEAST_MINUTES = 10;

/** Whether a limit is used up, with the milliseconds played that its record doesn't hold yet. */
export function isUsedUp({ type, count = 0, playCount = 0, time = LEAST_MINUTES, playTime = 0 }: TubeLimit, more = 0) {
  if (type === TubeLimitType.Counter) return playCount > count;
  if (type === TubeLimitType.Timer) return playTime + more > time * 60_000;
  return false;
}

/** What children see once the limit is used up. */
export const LIMIT_REACHED = '약속한 시간이 되어 더 이상 시청할 수 없습니다.';
