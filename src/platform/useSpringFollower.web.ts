import { useEffect } from 'react';

import { clamp } from '@/base/clamp';

import { autorun, isMotionAllowed, pullBySpring, useSharedValue, type SharedValue } from './browserAnimation/values';

const AT_REST = 0.1;

export function useSpringFollower(
  value: SharedValue<number>,
  end: number,
  { damping, stiffness }: { damping: number; stiffness: number },
) {
  const follower = useSharedValue(clamp(value.get(), 0, end));
  useEffect(() => {
    let box = { at: 0, speed: 0 };
    let [time, frame] = [0, 0];
    const step = () => {
      const to = clamp(value.get(), 0, end);
      for (const now = performance.now(); time < now; time += 1) pullBySpring(box, to, { damping, stiffness });
      const isAtRest = !isMotionAllowed || (Math.abs(to - box.at) < AT_REST && Math.abs(box.speed) < AT_REST);
      follower.set(isAtRest ? to : box.at);
      frame = isAtRest ? 0 : requestAnimationFrame(step);
    };
    const stop = autorun(() => {
      value.get();
      if (frame) return;
      box = { at: follower.get(), speed: 0 };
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
