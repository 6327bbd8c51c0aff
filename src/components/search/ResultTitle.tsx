import { StyleSheet, View } from 'react-native';

import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

/** The search word and the number of results. */
export const ResultTitle = ({ keyword, total }: { keyword: string; total: number }) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={styles.text}>
      <Text style={styles.keyword}>{keyword}</Text>에 대한 검색결과
    </Text>
    <Text style={styles.total}>{total.commaFormat()}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, ...textSize.large, color: colors.black },
  keyword: { fontWeight: 'bold' },
  total: {
    minWidth: 24,
    paddingHorizontal: 8,
    borderRadius: 10,
    ...textSize.small,
    textAlign: 'center',
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: colors.black26,
  },
});
