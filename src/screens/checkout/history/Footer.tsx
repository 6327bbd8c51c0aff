import { StyleSheet, View } from 'react-native';

import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Text } from '@/components/text/Text';

import { ExchangeNote } from './notes';

const states = [
  [
    '제품준비중',
    '주문, 결제 완료 후 배송을 위한 제품을 포장중입니다. 제품준비중 단계 이후에는 주문취소가 불가하고 고객센터를 통해 반품 및 환불 신청을 진행해주시기 바랍니다.',
  ],
  ['배송중', '상품을 고객님께 배송중입니다. 배송조회와 리뷰 작성이 가능합니다.'],
  ['배송완료', '상품이 고객님께 배송 완료된 단계입니다.'],
  ['주문취소', '주문취소 처리가 완료된 단계입니다.'],
] as const;

/** Explains the states of an order. */
export const Footer = () => (
  <View style={styles.legend}>
    <Text role="heading" style={AppTheme.h2}>
      주문상태 안내
    </Text>
    {states.map(([label, meaning]) => (
      <View key={label} style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.meaning}>{meaning}</Text>
      </View>
    ))}
    <ExchangeNote />
  </View>
);

const styles = StyleSheet.create({
  legend: { gap: 12, padding: 20, paddingBottom: 40, backgroundColor: colors.grayF },
  row: { flexDirection: 'row', gap: 12 },
  label: { width: 66, ...textSize.small, fontWeight: 'bold', color: colors.black },
  meaning: { flex: 1, ...textSize.small, color: colors.gray8 },
});
