import { useEffect, useEffectEvent, useState } from 'react';
import { Button, StyleSheet, View } from 'react-native';

import { Animated, useAnimatedStyle, useSharedValue, withSpring, withTiming } from '@/platform/animation';
import { useSpringFollower } from '@/platform/useSpringFollower';
import { useWindow } from '@/platform/useWindow';

type BoxProps = { color: string; customAnimation: { damping: number; stiffness: number }; update: number };

const SIZE = 50;

/**
 * Moves to a random position whenever `update` changes. The box follows an invisible target, which moves there with a
 * spring or a timing animation.
 */
function Box({ color, customAnimation, update }: BoxProps) {
  const { width } = useWindow();
  const target = useSharedValue(0);
  const move = useEffectEvent(() => {
    const place = Math.random() * width;
    target.set(Math.random() < 0.5 ? withSpring(place) : withTiming(place));
  });
  useEffect(() => move(), [update]);
  const x = useSpringFollower(target, width - SIZE - 10, customAnimation);
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));
  return <Animated.View style={[styles.box, { backgroundColor: color }, place]} />;
}

export default function SpringAnimationSample() {
  const [update, setUpdate] = useState(0);
  const moveBoxes = () => setUpdate(Math.random());
  return (
    <View style={styles.screen}>
      <Box color="red" customAnimation={{ damping: 10, stiffness: 20 }} update={update} />
      <Box color="blue" customAnimation={{ damping: 20, stiffness: 40 }} update={update} />
      <Box color="cyan" customAnimation={{ damping: 30, stiffness: 60 }} update={update} />
      <Button title="Spring" onPress={moveBoxes} />
      <Button title="Timing" onPress={moveBoxes} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  box: { width: SIZE, height: SIZE, margin: 5, borderRadius: 20 },
});
