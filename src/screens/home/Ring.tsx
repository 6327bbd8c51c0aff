import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import {
  Animated,
  Easing,
  interpolate,
  scheduleOnRN,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
  type SharedValue,
} from '@/platform/animation';

const pulse = { duration: 700, easing: Easing.inOut(Easing.quad) };
const DELAY = 200;

type RingProps = {
  /** The rings start when this becomes true. */
  onPress: boolean;
  onEnd: () => void;
};

/** Two rings that pulse over a badge, one after the other. */
export function Ring({ onPress, onEnd }: RingProps) {
  const first = useSharedValue(0);
  const second = useSharedValue(0);
  const end = useEffectEvent(onEnd);
  useEffect(() => {
    if (!onPress) return;
    const report = () => end();
    first.set(withSequence(withTiming(1, pulse), withTiming(0, { duration: 0 })));
    second.set(
      withDelay(
        DELAY,
        withSequence(
          withTiming(1, pulse),
          withTiming(0, { duration: 0 }, () => {
            scheduleOnRN(report);
          }),
        ),
      ),
    );
  }, [onPress, first, second]);

  const firstStyle = useRingStyle(first, 0.2);
  const secondStyle = useRingStyle(second, 0.1);
  return (
    <>
      <Animated.View style={[styles.ring, firstStyle]} />
      <Animated.View style={[styles.ring, secondStyle]} />
    </>
  );
}

const useRingStyle = (value: SharedValue<number>, faintest: number) =>
  useAnimatedStyle(() => ({
    opacity: interpolate(value.get(), [0, 0.5, 1], [0, 1, faintest]),
    transform: [{ scale: interpolate(value.get(), [0, 0.5, 1], [1, 0.4, 1]) }],
  }));

const SIZE = 100;

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    top: 7,
    left: '50%',
    width: SIZE,
    height: SIZE,
    marginLeft: -SIZE / 2,
    borderWidth: 15,
    borderColor: 'rgba(255, 220, 1, 0.5)',
    borderRadius: SIZE / 2,
    pointerEvents: 'none',
  },
});
