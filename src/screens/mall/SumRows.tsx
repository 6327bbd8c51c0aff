import { AmountRow } from '@/components/orders/PriceSummary';

type SumRowsProps = {
  /** Both are absent until they are known. */
  price: number | undefined;
  discount: number | undefined;
  /** Null until it is known. */
  delivery?: number | null;
};

/** What selected lines of the cart come to. */
export const SumRows = ({ price, discount, delivery }: SumRowsProps) => (
  <>
    <AmountRow label="제품 금액" amount={price} />
    <AmountRow label="할인 금액" amount={discount} look="discount" />
    {delivery !== undefined && <AmountRow label="배송비" amount={delivery} />}
  </>
);
