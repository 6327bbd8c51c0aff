import { StyleSheet, View } from 'react-native';

import type { CentreClassRecord } from '@/api/classes';
import { inWon } from '@/base/price';
import { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

import { promotionRate, receptionTags } from './centreClass';

/** What a centre's class costs, and who may book it now. */
export function ClassPrice({ info }: { info: CentreClassRecord }) {
  const rate = promotionRate(info);
  const tags = receptionTags(info).map((label) => (
    <View key={label} style={styles.tag}>
      <Text style={styles.tagText}>{label}</Text>
    </View>
  ));
  if (!rate) {
    return (
      <View style={styles.block}>
        {tags.length > 0 && <View style={styles.row}>{tags}</View>}
        <Text style={styles.price}>{inWon(info.slePc)}</Text>
      </View>
    );
  }
  return (
    <View style={styles.block}>
      <Text style={styles.before}>{inWon(info.slePc)}</Text>
      <View style={styles.row}>
        <Text style={[styles.price, styles.rate]}>{`${rate}%`}</Text>
        <Text style={styles.price}>{inWon(info.purchsPc)}</Text>
        {tags}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6, marginTop: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  before: { ...textSize.large, color: colors.gray8, textDecorationLine: 'line-through' },
  price: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: colors.black },
  rate: { color: colors.Red },
  tag: { paddingVertical: 2, paddingHorizontal: 7, borderRadius: 3, backgroundColor: colors.main },
  tagText: { fontSize: 11, lineHeight: 16, color: colors.white },
});
