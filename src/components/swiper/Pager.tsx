import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { Animated, useAnimatedStyle, useSharedValue } from '@/platform/animation';
import { readableWhile } from '@/platform/accessibility';

import { usePages } from './usePages';

/** Pages drawn on either side of the current one. */
const WINDOW = 2;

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
  const { swipe, turnTo } = usePages({ position, width, last: count - 1, onTurn: onIndex });
  const follow = useEffectEvent(turnTo);
  useEffect(() => follow(index), [index]);

  const strip = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * width }] }));
  const first = Math.max(0, index - WINDOW);
  const pages = Array.from({ length: Math.min(count, index + WINDOW + 1) - first }, (_, i) => first + i);
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={styles.window}>
        <Animated.View style={strip}>
          {pages.map((page) => (
            <View key={page} {...readableWhile(page === index)} style={[styles.page, { left: page * width, width }]}>
              {renderPage(page)}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 }, page: { position: 'absolute', top: 0 } });
