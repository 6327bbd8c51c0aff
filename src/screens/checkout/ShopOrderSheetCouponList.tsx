import { sumOf } from '@/base/price';
import { ProductLine } from '@/components/orders/OrderLine';
import { useParams } from '@/navigation/navigation';

import { CouponList } from './CouponList';

/** Chooses the coupons of a product order. */
export default function ShopOrderSheetCouponList() {
  const { productList = [], ...choice } = useParams<'ShopOrderSheetCouponList'>();
  const purchase = sumOf(productList, (line) => line.orderPc);
  return (
    <CouponList
      lines={productList}
      choice={choice}
      renderLine={(line) => <ProductLine line={line} />}
      refusal={({ mummSplPc = 0 }) =>
        purchase < mummSplPc ? `${mummSplPc}원 이상 \n주문 시 사용 가능한 쿠폰입니다.` : undefined
      }
    />
  );
}
