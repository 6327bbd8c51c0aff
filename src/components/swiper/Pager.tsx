import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { Animated, useAnimatedStyle, useSharedValue } from '@/platform/animation';
import { accessibleWhile } from '@/platform/accessibility';

import { usePages } from './usePages';

/** How many pages are rendered on each side of the current one. */
const NEIGHBOURS = 2;

type PagerProps = {
  /** The current page. The owner keeps it, and updates it when `onIndex` is called. */
  index: number;
  onIndex: (index: number) => void;
  count: number;
  width: number;
  renderPage: (index: number) => ReactNode;
};

/** Pages to swipe through, whose current page is controlled by the owner. */
export function Pager({ index, onIndex, count, width, renderPage }: PagerProps) {
  const position = useSharedValue(index); // in pages
  const { swipe, turnTo } = usePages({ position, width, last: count - 1, onTurn: onIndex });
  const follow = useEffectEvent(turnTo);
  useEffect(() => follow(index), [index]);

  const strip = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * width }] }));
  const first = Math.max(0, index - NEIGHBOURS);
  const pages = Array.from({ length: Math.min(count, index + NEIGHBOURS + 1) - first }, (_, i) => first + i);
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={styles.window}>
        <Animated.View style={strip}>
          {pages.map((page) => (
            <View key={page} {...accessibleWhile(page === index)} style={[styles.page, { left: page * width, width }]}>
              {renderPage(page)}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 }, page: { position: 'absolute', top: 0 } });
