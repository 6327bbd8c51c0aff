import { StyleSheet, View } from 'react-native';

import type { FeeOrderDetail } from '@/api/classes';
import { inWon } from '@/base/price';
import { dateText, hoursText } from '@/base/utils';
import AppTheme, { colors, textSize } from '@/components/look/theme';
import { Block } from '@/components/orders/Block';
import { Text } from '@/components/text/Text';

import { feeOf } from './feeRules';

type LabelledRowProps = { label: string; value: string | undefined; color?: string };

/** A label, with its value at the right. */
export const LabelledRow = ({ label, value, color }: LabelledRowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, !!color && { color }]}>{value}</Text>
  </View>
);

type FeeOrderInfoProps = { orderId: string; order: FeeOrderDetail; title: string; day: string };

/** The number and the date of an order, and the class whose fee it is for. */
export function FeeOrderInfo({ orderId, order, title, day }: FeeOrderInfoProps) {
  const info = feeOf(order);
  return (
    <>
      <View style={styles.head}>
        <Text style={[AppTheme.h3, AppTheme.flex1]}>
          주문번호 <Text style={AppTheme.bold}>{orderId}</Text>
        </Text>
        <Text style={[AppTheme.h3, AppTheme.textGray8]}>{dateText(order.registDt)}</Text>
      </View>
      <Block title={title}>
        <LabelledRow label="수강센터" value={info.bcncNm} />
        <LabelledRow label="담당 선생님" value={info.instrctrNm || info.instrctrNcnm} />
        <LabelledRow label="수업 요일" value={day} />
        <LabelledRow label="교구명" value={info.classNm} />
        <LabelledRow label="수업 시간" value={hoursText(info.beginTime, info.endTime)} />
        <View style={styles.total}>
          <Text style={styles.label}>결제 금액</Text>
          <Text style={styles.amount}>{inWon(info.purchsPc)}</Text>
        </View>
      </Block>
    </>
  );
}

const styles = StyleSheet.create({
  head: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 20,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', gap: 16 },
  label: { ...textSize.body, color: colors.gray8 },
  value: { flex: 1, ...textSize.body, textAlign: 'right', color: colors.black },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 4,
    paddingTop: 16,
    borderTopWidth: 2,
    borderTopColor: colors.black,
  },
  amount: { fontSize: 20, fontWeight: 'bold', color: colors.black },
});
