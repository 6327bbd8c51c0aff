import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { clamp } from '@/base/clamp';
import { Color } from '@/base/constants';
import { Text } from '@/components/text/Text';
import {
  Animated,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from '@/platform/animation';
import { useWindow } from '@/platform/useWindow';

type FillButtonProps = {
  /** The initial state; later only presses change it. */
  active?: boolean;
  /** One label for both states, or one for each. */
  labels?: string | readonly string[];
  onPress?: (active: boolean) => void;
  size?: number;
  innerSize?: number;
  /** Fades between the colours instead of jumping. */
  gradient?: boolean;
  padding?: number;
  colors?: readonly string[];
  duration?: number;
};

/** A switch whose knob covers one of two labels, and whose background runs through `colors`. */
export function FillButton({
  active = false,
  labels = [],
  onPress,
  size = 50,
  innerSize,
  gradient = false,
  padding = 20,
  colors = [Color.Main, Color.Main],
  duration = 500,
}: FillButtonProps) {
  const window = useWindow();
  const height = clamp(size, 0, window.width);
  const inner = innerSize || height - padding;
  const [isActive, setIsActive] = useState(active);
  const last = colors.length - 1;
  const knob = useSharedValue(active ? 1 : 0);
  const left = useSharedValue(active ? 1 : 0);
  const colour = useSharedValue(active ? 0 : Math.min(1, last)); // an index in `colors`

  const animate = useEffectEvent(() => {
    const to = isActive ? 1 : 0;
    knob.set(withTiming(to, { duration }));
    left.set(withTiming(to, { duration: gradient ? duration : duration / 2 }));
    const order = colors.map((_, place) => (isActive ? last - place : place));
    const step = { duration: gradient ? duration / colors.length : 1 };
    colour.set(withSequence(...order.map((place, index) => withTiming(place, index && duration ? step : undefined))));
    onPress?.(isActive);
  });
  useEffect(() => animate(), [isActive]);

  const travel = 2 * height - padding - inner;
  const places = colors.map((_, place) => place);
  const shades = [...colors];
  const background = useAnimatedStyle(() => ({
    backgroundColor: last > 0 ? interpolateColor(colour.get(), places, shades) : (colors[0] ?? 'transparent'),
  }));
  const knobPlace = useAnimatedStyle(() => ({ transform: [{ translateX: knob.get() * travel }] }));
  const leftLook = useAnimatedStyle(() => ({ opacity: left.get() }));
  const rightLook = useAnimatedStyle(() => ({ opacity: 1 - left.get() }));

  const given = [labels].flat();
  const pair = given.length === 1 ? [given[0], given[0]] : given.slice(0, 2);
  const circle = { width: inner, height: inner, borderRadius: inner / 2 };
  return (
    <Pressable role="switch" aria-checked={isActive} onPress={() => setIsActive(!isActive)}>
      <Animated.View style={[{ width: 2 * height, height, borderRadius: height / 2 }, styles.pill, background]}>
        <View style={[styles.labels, { paddingHorizontal: padding / 2 }]}>
          {pair.map((label, index) => (
            <Animated.View key={index} style={[circle, styles.label, index ? rightLook : leftLook]}>
              <Text style={[styles.text, { fontSize: (14 * height) / 50 }]}>{label}</Text>
            </Animated.View>
          ))}
        </View>
        <Animated.View style={[circle, styles.knob, { left: padding / 2, top: (height - inner) / 2 }, knobPlace]} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: { justifyContent: 'center' },
  labels: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center', color: 'white' },
  knob: { position: 'absolute', backgroundColor: 'white' },
});
