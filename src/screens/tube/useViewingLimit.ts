import { useEffect, useLayoutEffect, useRef } from 'react';

import { useEventEmitter } from '@/base/eventBus';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { increaseTubePlayTime, setTubeLimit } from '@/store/tubeYelu';

import { TubeParentLockRelease } from './events';
import { useVideo, useVideoDispatch, useVideoTime } from './VideoProvider';
import { isUsedUp } from './viewingLimit';

/** Played time is stored at least this often: whoever ends the application wins no more than that. */
const KEEP_EVERY = 5000;

/**
 * Counts the time in which the player isn't paused, loading included, against the limit that a parent has set. Once
 * that is used up playing stops, and only the parent's release starts it again.
 */
export function useViewingLimit() {
  const dispatch = useAppDispatch();
  const limit = useAppSelector((state) => state.tubeYelu.tubeLimit);
  const { paused } = useVideo();
  const { currentTime } = useVideoTime();
  const { lock, unlock } = useVideoDispatch();
  /** Since when played time isn't stored yet. */
  const begin = useRef<number>(undefined);

  useEffect(() => {
    if (paused) return;
    const keep = (next?: number) => {
      if (begin.current !== undefined) void dispatch(increaseTubePlayTime(performance.now() - begin.current));
      begin.current = next;
    };
    begin.current = performance.now();
    const timer = setInterval(() => keep(performance.now()), KEEP_EVERY);
    return () => {
      clearInterval(timer);
      keep();
    };
  }, [paused, dispatch]);

  const isSet = Boolean(limit?.type);
  useEffect(() => {
    // What was played before a limit was set doesn't count.
    if (isSet && begin.current !== undefined) begin.current = performance.now();
  }, [isSet]);

  const inForce = limit?.isLimitEnabled ?? false;
  useEffect(() => {
    const more = begin.current === undefined ? 0 : performance.now() - begin.current;
    if (!limit || inForce || !isUsedUp(limit, more)) return;
    lock();
    void dispatch(setTubeLimit({ isLimitEnabled: true }));
  }, [limit, inForce, currentTime, lock, dispatch]);

  // Also when the stored record arrives late; before anything has sounded.
  useLayoutEffect(() => {
    if (inForce) lock();
  }, [inForce, lock]);
  useEventEmitter(TubeParentLockRelease, unlock);
}
