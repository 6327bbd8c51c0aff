import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ShopCategoryRecord } from '@/api/shop';
import { ScrollView, type ScrollViewHandle } from '@/components/ScrollView';
import { Text } from '@/components/Text';
import AppTheme from '@/components/theme';
import { Touchable } from '@/components/Touchable';
import { Animated, useAnimatedStyle, type SharedValue } from '@/platform/animation';

export const CATEGORY2_HEIGHT = 62;

type ShopCategory2ListProps = {
  style?: StyleProp<ViewStyle>;
  progress: SharedValue<number>;
  totalHeaderHeight: number;
  selectedCategory: ShopCategoryRecord;
  categoryList: ShopCategoryRecord[];
  onChangeCategory2: (category: ShopCategoryRecord) => void;
};

/** The parts of a category as chips right under the header, wherever that stands. */
export function ShopCategory2List({
  style,
  progress,
  totalHeaderHeight,
  selectedCategory,
  categoryList,
  onChangeCategory2,
}: ShopCategory2ListProps) {
  const { top } = useSafeAreaInsets();
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: top + (totalHeaderHeight - top) * progress.get() }],
  }));

  const row = useRef<ScrollViewHandle>(null);
  const [places, setPlaces] = useState<Record<string, number>>({});
  const start = places[selectedCategory.codeId ?? ''];
  useEffect(() => {
    if (start !== undefined) row.current?.scrollTo({ x: start - FIRST, animated: true });
  }, [start]);

  return (
    <Animated.View style={[styles.strip, style, place]}>
      <ScrollView
        ref={row}
        role="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        style={AppTheme.tagScrollContainer}
        contentContainerStyle={styles.chips}
      >
        {categoryList.map((category) => {
          const selected = category.codeNm === selectedCategory.codeNm;
          const key = category.codeId ?? '';
          return (
            <Touchable
              key={key}
              role="tab"
              aria-selected={selected}
              hitSlop={{ top: 5, bottom: 5, left: 0, right: 0 }}
              style={selected ? AppTheme.tagActive : AppTheme.tag}
              onPress={() => onChangeCategory2(category)}
              onLayout={({ nativeEvent: { layout } }) => setPlaces((all) => ({ ...all, [key]: layout.x }))}
            >
              <Text style={selected ? AppTheme.tagTextActive : AppTheme.tagText}>{category.codeNm}</Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </Animated.View>
  );
}

/** Where the first chip stands in its row. */
const FIRST = 6;

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, right: 0, height: CATEGORY2_HEIGHT },
  chips: { alignItems: 'center', paddingRight: 14 },
});
