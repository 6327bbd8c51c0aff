import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { OrderRecord } from '@/api/types';
import { dateText } from '@/base/utils';
import { Chevron } from '@/components/controls/Chevron';
import AppTheme, { colors } from '@/components/look/theme';
import { Touchable } from '@/components/pressing/Touchable';
import { Text } from '@/components/text/Text';

type OrderHeadProps = Pick<OrderRecord, 'orderId' | 'registDt'> & { /** Shows an arrow. */ leads?: boolean };

/** The day and number of an order. */
export const OrderHead = ({ orderId, registDt, leads = true }: OrderHeadProps) => (
  <View style={styles.head}>
    <Text style={AppTheme.h2}>{dateText(registDt)}</Text>
    <View style={AppTheme.line} />
    <Text numberOfLines={1} style={[AppTheme.h3, AppTheme.textGray8, AppTheme.flex1]}>
      {orderId}
    </Text>
    {leads && <Chevron direction="right" />}
  </View>
);

type OrderCardProps = { order: OrderRecord; onPress: () => void; children: ReactNode };

/** An order in a list of past orders. A press on its day and number opens it; `children` are the ordered items. */
export const OrderCard = ({ order: { orderId, registDt }, onPress, children }: OrderCardProps) => (
  <View style={styles.card}>
    <Touchable onPress={onPress}>
      <OrderHead orderId={orderId} registDt={registDt} />
    </Touchable>
    {children}
  </View>
);

/** The space between two orders of a list. */
export const OrderGap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  card: { paddingHorizontal: 20, paddingBottom: 8, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 54 },
  gap: { height: 10 },
});
