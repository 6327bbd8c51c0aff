import { StyleSheet, View } from 'react-native';

import { ClassLine } from '@/components/orders/OrderLine';
import { useParams } from '@/navigation/navigation';

import { CouponList } from './CouponList';

/** Chooses the coupons of a class order. */
export default function ClassOrderSheetCouponList() {
  const { classList = [], ...choice } = useParams<'ClassOrderSheetCouponList'>();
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
