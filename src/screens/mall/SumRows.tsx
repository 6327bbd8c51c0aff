import { AmountRow } from '@/components/orders/PriceSummary';

type SumRowsProps = {
  /** Price and discount are undefined until they have loaded. */
  price: number | undefined;
  discount: number | undefined;
  /** Null until it has loaded. Undefined leaves the row out. */
  delivery?: number | null;
};

/** The sums of the selected lines of the cart. */
export const SumRows = ({ price, discount, delivery }: SumRowsProps) => (
  <>
    <AmountRow label="제품 금액" amount={price} />
    <AmountRow label="할인 금액" amount={discount} look="discount" />
    {delivery !== undefined && <AmountRow label="배송비" amount={delivery} />}
  </>
);
