import type { ProductOrderLine } from '@/api/shop';
import { ShopOrderSheetCouponConfirm } from '@/components/orders/events';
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
      confirmEvent={ShopOrderSheetCouponConfirm}
      onOpen={(selectedCouponList) =>
        navigation.navigate('ShopOrderSheetCouponList', { productList, selectedCouponList })
      }
      onChangeCouponInfo={onChangeCouponInfo}
    />
  );
}
