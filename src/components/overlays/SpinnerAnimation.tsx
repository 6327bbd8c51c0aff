import { StyleSheet, View } from 'react-native';

import { Animated } from '@/platform/animation';

/** Frames of one loop at 30 per second; all other times are frames too. */
const LOOP = 105;
const DELAY = 5;
const MARKS = 8;
const CANVAS = 500;

const time = (frames: number) => `${(frames / 30) * 1000}ms` as const;
const share = (frames: number) => `${(frames / LOOP) * 100}%` as const;

/** The keyframes of a mark that begins its pulse at a frame. */
const pulse = <Look,>(start: number, rest: Look, out: Look) => ({
  '0%': rest,
  [share(start + 0.01)]: rest,
  [share(start + 23)]: out,
  [share(start + 60)]: out,
  [share(start + 70)]: rest,
  '100%': rest,
});

/**
 * Eight marks on a slowly turning ring, each pulsing outward after its neighbour. Drawn from plain views: it has to
 * show at once, on the slow connection that it covers for.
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
          animationDuration: time(LOOP),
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
                animationDuration: time(LOOP),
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
