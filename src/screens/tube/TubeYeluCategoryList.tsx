import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { TubeCategoryRecord } from '@/api/tube';
import { ScrollView, type ScrollViewHandle } from '@/components/ScrollView';
import { Text } from '@/components/Text';
import AppTheme from '@/components/theme';
import { Touchable } from '@/components/Touchable';

/** Stands for the page that presents some videos of every category. */
export const allCategory: Partial<TubeCategoryRecord> & { codeNm: string; orderSort: string } = {
  codeId: undefined,
  codeNm: '전체',
  orderSort: '0',
};
export type ChosenCategory = Pick<typeof allCategory, 'codeId' | 'codeNm'>;

type TubeYeluCategoryListProps = {
  selectedCategory: ChosenCategory;
  categoryList?: readonly ChosenCategory[];
  onChangeCategory: (category: ChosenCategory) => void;
};

/** The categories as chips in a row that follows the choice. */
export function TubeYeluCategoryList({
  selectedCategory: { codeId, codeNm },
  categoryList = [],
  onChangeCategory,
}: TubeYeluCategoryListProps) {
  const row = useRef<ScrollViewHandle>(null);
  const places = useRef(new Map<string | undefined, number>());
  useEffect(() => {
    const x = places.current.get(codeId);
    if (x !== undefined) row.current?.scrollTo({ x });
  }, [codeId]);
  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[AppTheme.tagScrollContainer, styles.row]}
      contentContainerStyle={styles.chips}
    >
      {categoryList.map((category) => {
        const chosen = category.codeNm === codeNm;
        return (
          <Touchable
            key={category.codeId ?? ''}
            role="tab"
            aria-selected={chosen}
            style={chosen ? AppTheme.tagActive : AppTheme.tag}
            onLayout={({ nativeEvent }) => places.current.set(category.codeId, nativeEvent.layout.x)}
            onPress={() => onChangeCategory(category)}
          >
            <Text style={chosen ? AppTheme.tagTextActive : AppTheme.tagText}>{category.codeNm}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  chips: { alignItems: 'center', paddingRight: 14 },
});
