import { StyleSheet, View } from 'react-native';

import { emit } from '@/base/eventBus';
import { ClassOrderSheetCouponConfirm } from '@/components/orders/events';
import { ClassLine } from '@/components/orders/OrderLine';
import { useGoBack, useRoute } from '@/navigation/navigation';
import type { RouteParams } from '@/navigation/routes';

import { CouponList } from './CouponList';

export { /** @public */ ClassOrderSheetCouponConfirm } from '@/components/orders/events';

/** Chooses the coupons of a class order. */
export default function ClassOrderSheetCouponList() {
  const { classList = [], selectedCouponList }: Partial<RouteParams['ClassOrderSheetCouponList']> =
    useRoute<'ClassOrderSheetCouponList'>().params ?? {};
  const goBack = useGoBack();
  return (
    <CouponList
      lines={classList}
      selected={selectedCouponList}
      renderLine={(line) => (
        <View style={styles.line}>
          <ClassLine line={line} />
        </View>
      )}
      onConfirm={(coupons) => {
        emit(ClassOrderSheetCouponConfirm, coupons);
        goBack();
      }}
    />
  );
}

const styles = StyleSheet.create({ line: { marginBottom: 8 } });
