import { Gesture } from 'react-native-gesture-handler';

import { clamp } from '@/base/clamp';
import { swallowClick } from '@/components/pressing/swallowClick';
import { Easing, scheduleOnRN, useSharedValue, withTiming, type SharedValue } from '@/platform/animation';

import { held, landing, speedOf, track, type Snap, type Track } from './turning';

const pace = { duration: 250, easing: Easing.out(Easing.cubic) };

type Pages = {
  /** Where the pages stand, in pages. */
  position: SharedValue<number>;
  /** Of a page, along the way that the pages move. */
  width: number;
  /** The pages stand one below the other. */
  vertical?: boolean;
  /** The last page; without one they go on forever. */
  last?: number;
  snap?: Snap;
  enabled?: boolean;
  maxPointers?: number;
  /** Told the page to which a released drag goes. */
  onTurn?: (page: number) => void;
  /** Told the page on which a movement has ended. */
  onRest?: (page: number) => void;
};

/** Pages side by side that are turned by a sideways drag and by `turnTo`. */
export function usePages({
  position,
  width,
  vertical = false,
  last = Infinity,
  snap,
  enabled = true,
  maxPointers = 10,
  onTurn,
  onRest,
}: Pages) {
  const start = useSharedValue(0);
  const heading = useSharedValue<number | undefined>(undefined);
  const touched = useSharedValue(false);
  const finger = useSharedValue<Track | undefined>(undefined);

  const turnTo = (page: number) => {
    'worklet';
    heading.set(page);
    position.set(
      withTiming(page, pace, (finished) => {
        if (finished && onRest) scheduleOnRN(onRest, page);
      }),
    );
  };
  const swipe = Gesture.Pan()
    .enabled(enabled)
    .maxPointers(maxPointers)
    [vertical ? 'activeOffsetY' : 'activeOffsetX']([-10, 10])
    .onBegin((touch) => {
      finger.set(track(vertical ? touch.absoluteY : touch.absoluteX));
      touched.set(true);
    })
    .onStart(() => {
      start.set(position.get());
    })
    .onUpdate((touch) => {
      finger.set(track(vertical ? touch.absoluteY : touch.absoluteX, finger.get()));
      const next = start.get() - (vertical ? touch.translationY : touch.translationX) / width;
      position.set(last === Infinity ? next : held(next, last));
    })
    .onEnd((touch, success) => {
      const end = vertical ? touch.absoluteY : touch.absoluteX;
      // Measured here: a browser gives up on the speed of a finger whose movements reach it too seldom.
      const speed = success ? speedOf(finger.get() ?? track(end), end) : 0;
      const drag = { page: heading.get() ?? Math.round(start.get()), start: start.get(), position: position.get() };
      const page = landing(drag, -speed / width, snap);
      const turned = last === Infinity ? page : clamp(page, 0, last);
      turnTo(turned);
      scheduleOnRN(swallowClick);
      if (onTurn) scheduleOnRN(onTurn, turned);
    })
    .onFinalize(() => {
      touched.set(false);
    });
  return { swipe, turnTo, touched };
}
