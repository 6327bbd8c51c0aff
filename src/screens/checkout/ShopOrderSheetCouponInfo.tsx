import type { ProductOrderLine } from '@/api/shop';
import { useNavigation } from '@/navigation/navigation';
import type { CouponSlots } from '@/navigation/routes';

import { CouponRow } from './CouponRow';

type CouponInfoProps = { productList: ProductOrderLine[]; onChangeCouponInfo: (coupons: CouponSlots) => void };

/** The coupons of a product order. */
export function ShopOrderSheetCouponInfo({ productList, onChangeCouponInfo }: CouponInfoProps) {
  const navigation = useNavigation();
  return (
    <CouponRow
      lineCount={productList.length}
      onOpen={(choice) => navigation.navigate('ShopOrderSheetCouponList', { productList, ...choice })}
      onChangeCouponInfo={onChangeCouponInfo}
    />
  );
}
