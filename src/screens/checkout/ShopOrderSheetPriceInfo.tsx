import { AmountRow, PriceSummary } from '@/components/orders/PriceSummary';

type PriceInfoProps = {
  totalOriginalPrice: number;
  /** Discounts are negative. */
  totalDiscountPrice: number;
  totalCouponDiscountPrice: number;
  /** Undefined until it is known. */
  deliveryFee: number | undefined;
  totalPrice: number | undefined;
};

/** How the amount of a product order is made up. */
export const ShopOrderSheetPriceInfo = (prices: PriceInfoProps) => (
  <PriceSummary totalPrice={prices.totalPrice}>
    <AmountRow label="제품 금액" amount={prices.totalOriginalPrice} />
    <AmountRow look="discount" label="할인 금액" amount={prices.totalCouponDiscountPrice + prices.totalDiscountPrice} />
    <AmountRow look="part" label="제품 할인 금액" amount={prices.totalDiscountPrice} />
    <AmountRow look="part" label="쿠폰 할인 금액" amount={prices.totalCouponDiscountPrice} />
    <AmountRow label="배송비" amount={prices.deliveryFee} />
  </PriceSummary>
);
