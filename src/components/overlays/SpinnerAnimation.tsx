import { StyleSheet, View } from 'react-native';

import { Animated } from '@/platform/animation';

/** The length of one loop. All times are in frames, 30 per second. */
const LOOP = 105;
const DELAY = 5;
const MARKS = 8;
const CANVAS = 500;

const duration = (frames: number) => `${(frames / 30) * 1000}ms` as const;
const percent = (frames: number) => `${(frames / LOOP) * 100}%` as const;

/** The keyframes of a mark whose pulse begins at the frame `start`. */
const pulse = <Look,>(start: number, rest: Look, out: Look) => ({
  '0%': rest,
  [percent(start + 0.01)]: rest,
  [percent(start + 23)]: out,
  [percent(start + 60)]: out,
  [percent(start + 70)]: rest,
  '100%': rest,
});

/**
 * Eight marks on a slowly turning ring, which pulse outward one after the other. They are plain views, not an animation
 * file, which would load too late on a slow connection.
 */
export function SpinnerAnimation({ size }: { size: number }) {
  const unit = size / CANVAS;
  const rest = { opacity: 0.5, height: 45 * unit, transform: [{ translateY: -90 * unit }] };
  const out = { opacity: 1, height: 78 * unit, transform: [{ translateY: -122 * unit }] };
  return (
    <Animated.View
      style={[
        { width: size, height: size },
        {
          animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '137deg' }] } },
          animationDuration: duration(LOOP),
          animationIterationCount: 'infinite',
          animationTimingFunction: 'linear',
        },
      ]}
    >
      {Array.from({ length: MARKS }, (_, i) => (
        <View key={i} style={[styles.spoke, { transform: [{ rotate: `${i * (360 / MARKS)}deg` }] }]}>
          <Animated.View
            style={[
              styles.mark,
              { width: 45 * unit, borderRadius: 22.5 * unit },
              {
                animationName: pulse(i * DELAY, rest, out),
                animationDuration: duration(LOOP),
                animationIterationCount: 'infinite',
                animationTimingFunction: 'ease-out',
              },
            ]}
          />
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  spoke: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  mark: { backgroundColor: '#0C0C0C' },
});
