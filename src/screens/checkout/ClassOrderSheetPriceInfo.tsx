import type { classTotals } from '@/components/orders/classTotals';
import { AmountRow, PriceSummary } from '@/components/orders/PriceSummary';

/** How the amount of a class order is made up. */
export const ClassOrderSheetPriceInfo = (prices: ReturnType<typeof classTotals>) => (
  <PriceSummary totalPrice={prices.totalPrice}>
    <AmountRow label="제품 금액" amount={prices.totalOriginalPrice} />
    <AmountRow look="discount" label="할인 금액" amount={prices.totalCouponDiscountPrice + prices.totalDiscountPrice} />
    {prices.discountList.map(({ promtnNm, dscntPc }) => (
      <AmountRow key={promtnNm} look="part" label={promtnNm} amount={0 - dscntPc} />
    ))}
    <AmountRow look="part" label="쿠폰 할인 금액" amount={prices.totalCouponDiscountPrice} />
  </PriceSummary>
);
