import { StyleSheet, View } from 'react-native';

import { ClassLine } from '@/components/orders/OrderLine';
import { useRoute } from '@/navigation/navigation';
import type { RouteParams } from '@/navigation/routes';

import { CouponList } from './CouponList';

/** Chooses the coupons of a class order. */
export default function ClassOrderSheetCouponList() {
  const { classList = [], ...choice }: Partial<RouteParams['ClassOrderSheetCouponList']> =
    useRoute<'ClassOrderSheetCouponList'>().params ?? {};
  return (
    <CouponList
      lines={classList}
      choice={choice}
      renderLine={(line) => (
        <View style={styles.line}>
          <ClassLine line={line} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ line: { marginBottom: 8 } });
