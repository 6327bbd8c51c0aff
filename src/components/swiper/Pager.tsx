import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { swallowClick } from '@/components/swallowClick';

/** Pages drawn on either side of the current one. */
const WINDOW = 2;
/** Part of a second that a released drag is taken to go on. */
const FLING = 0.2;

type PagerProps = {
  /** The page to show: the owner holds it and takes what `onIndex` reports. */
  index: number;
  onIndex: (index: number) => void;
  count: number;
  width: number;
  renderPage: (index: number) => ReactNode;
};

/** Pages side by side whose current one is the owner's: it follows both the finger and the owner's changes. */
export function Pager({ index, onIndex, count, width, renderPage }: PagerProps) {
  const position = useSharedValue(index); // in pages
  const start = useSharedValue(index);
  useEffect(() => {
    position.set(withTiming(index, { duration: 250 }));
  }, [index, position]);

  const settle = (step: number) => {
    const target = Math.min(Math.max(index + step, 0), count - 1);
    if (target === index) position.set(withTiming(index, { duration: 200 }));
    else onIndex(target);
  };
  const pan = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .onStart(() => {
      start.set(position.get());
    })
    .onUpdate((event) => {
      position.set(Math.min(Math.max(start.get() - event.translationX / width, -0.2), count - 0.8));
    })
    .onEnd((event) => {
      const moved = -(event.translationX + event.velocityX * FLING) / width;
      scheduleOnRN(swallowClick);
      scheduleOnRN(settle, Math.round(Math.min(Math.max(moved, -1), 1)));
    });

  const strip = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * width }] }));
  const first = Math.max(0, index - WINDOW);
  const pages = Array.from({ length: Math.min(count, index + WINDOW + 1) - first }, (_, i) => first + i);
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.window}>
        <Animated.View style={strip}>
          {pages.map((page) => (
            <View
              key={page}
              aria-hidden={page !== index}
              importantForAccessibility={page === index ? 'auto' : 'no-hide-descendants'}
              style={[styles.page, { left: page * width, width }]}
            >
              {renderPage(page)}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 }, page: { position: 'absolute', top: 0 } });
