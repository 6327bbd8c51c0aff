import { StyleSheet, View } from 'react-native';

import type { ClassCategoryRecord } from '@/api/classes';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import Tag from '@/components/text/Tag';
import { Text } from '@/components/text/Text';

type CategoryButtonProps = {
  info: Pick<ClassCategoryRecord, 'classTyNm1' | 'classCategoryNm' | 'classTyNm2'>;
  onPress: () => void;
};

/** A kind of class that a place offers. */
export const CategoryButton = ({ info: { classTyNm1, classCategoryNm, classTyNm2 }, onPress }: CategoryButtonProps) => (
  <Touchable style={styles.card} onPress={onPress}>
    <View style={AppTheme.flex1}>
      <Text style={[AppTheme.font12, AppTheme.textGray8]}>{classTyNm1}</Text>
      <Text style={[AppTheme.h2n, styles.name]}>{classCategoryNm}</Text>
    </View>
    {Boolean(classTyNm2) && (
      <View style={styles.chip}>
        <Tag label={classTyNm2} />
      </View>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    minHeight: 76,
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderWidth: 1,
    borderColor: colors.grayE,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.06)',
  },
  name: { marginTop: 3, lineHeight: 22 },
  chip: { pointerEvents: 'none' },
});
