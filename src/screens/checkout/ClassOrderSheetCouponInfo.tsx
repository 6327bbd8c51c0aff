import type { ClassOrderSheetLine } from '@/api/classes';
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
      onOpen={(choice) => navigation.navigate('ClassOrderSheetCouponList', { classList, ...choice })}
      onChangeCouponInfo={onChangeCouponInfo}
    />
  );
}
