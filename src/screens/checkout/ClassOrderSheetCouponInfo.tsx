import type { ClassOrderSheetLine } from '@/api/classes';
import { ClassOrderSheetCouponConfirm } from '@/components/orders/events';
import { useNavigation } from '@/navigation/navigation';
import type { CouponSlots } from '@/navigation/routes';

import { CouponRow } from './CouponRow';

type CouponInfoProps = { classList: ClassOrderSheetLine[]; onChangeCouponInfo: (coupons: CouponSlots) => void };

/** The coupons of a class order. */
export function ClassOrderSheetCouponInfo({ classList, onChangeCouponInfo }: CouponInfoProps) {
  const navigation = useNavigation();
  return (
    <CouponRow
      lineCount={classList.length}
      confirmEvent={ClassOrderSheetCouponConfirm}
      onOpen={(selectedCouponList) =>
        navigation.navigate('ClassOrderSheetCouponList', { classList, selectedCouponList })
      }
      onChangeCouponInfo={onChangeCouponInfo}
    />
  );
}
