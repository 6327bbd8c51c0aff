import { useEffect, useEffectEvent, useState } from 'react';
import { Button, StyleSheet, useWindowDimensions, View } from 'react-native';

import { clamp } from '@/base/clamp';
import { Animated, useAnimatedStyle, useSharedValue, withSpring, withTiming } from '@/platform/animation';

type BoxProps = { color: string; customAnimation: { damping: number; stiffness: number }; update: number };

const SIZE = 50;

/** Goes to another place whenever `update` changes, behind a target that itself springs or glides. */
function Box({ color, customAnimation, update }: BoxProps) {
  const { width } = useWindowDimensions();
  const x = useSharedValue(0);
  const move = useEffectEvent(() => {
    const target = clamp(Math.random() * width, 0, width - SIZE - 10);
    x.set(Math.random() < 0.5 ? withSpring(target, customAnimation) : withTiming(target));
  });
  useEffect(() => move(), [update]);
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));
  return <Animated.View style={[styles.box, { backgroundColor: color }, place]} />;
}

export default function SpringAnimationSample() {
  const [update, setUpdate] = useState(0);
  const moveOn = () => setUpdate(Math.random());
  return (
    <View style={styles.screen}>
      <Box color="red" customAnimation={{ damping: 10, stiffness: 20 }} update={update} />
      <Box color="blue" customAnimation={{ damping: 20, stiffness: 40 }} update={update} />
      <Box color="cyan" customAnimation={{ damping: 30, stiffness: 60 }} update={update} />
      <Button title="Spring" onPress={moveOn} />
      <Button title="Timing" onPress={moveOn} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  box: { width: SIZE, height: SIZE, margin: 5, borderRadius: 20 },
});
