import { useEffect } from 'react';

import { clamp } from '@/base/clamp';

import { autorun, isMotionAllowed, useSharedValue, type SharedValue } from './browserAnimation/values';

const MASS = 4;
const AT_REST = 0.1;

export function useSpringFollower(
  value: SharedValue<number>,
  end: number,
  { damping, stiffness }: { damping: number; stiffness: number },
) {
  const follower = useSharedValue(clamp(value.get(), 0, end));
  useEffect(() => {
    let [speed, time, frame] = [0, 0, 0];
    const step = () => {
      const to = clamp(value.get(), 0, end);
      let at = follower.get();
      for (const now = performance.now(); time < now; time += 1) {
        speed += (stiffness * (to - at) - damping * speed) / MASS / 1000;
        at += speed / 1000;
      }
      const isAtRest = !isMotionAllowed || (Math.abs(to - at) < AT_REST && Math.abs(speed) < AT_REST);
      follower.set(isAtRest ? to : at);
      frame = isAtRest ? 0 : requestAnimationFrame(step);
    };
    const stop = autorun(() => {
      value.get();
      if (frame) return;
      speed = 0;
      time = performance.now();
      frame = requestAnimationFrame(step);
    });
    return () => {
      stop();
      cancelAnimationFrame(frame);
    };
  }, [value, follower, end, damping, stiffness]);
  return follower;
}
