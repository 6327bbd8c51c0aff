import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ShopCategoryRecord } from '@/api/shop';
import { ChipRow } from '@/components/list/ChipRow';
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

/** The subcategories as chips below the header. They move with it when it collapses. */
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
  const keyOf = ({ codeId = '' }: ShopCategoryRecord) => codeId;
  return (
    <Animated.View style={[styles.strip, style, place]}>
      <ChipRow
        chips={categoryList.map((category) => ({ key: keyOf(category), name: category.codeNm }))}
        selected={keyOf(selectedCategory)}
        onSelect={(key) => onChangeCategory2(categoryList.find((category) => keyOf(category) === key)!)}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, right: 0, height: CATEGORY2_HEIGHT },
});
