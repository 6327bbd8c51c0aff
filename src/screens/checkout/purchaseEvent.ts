import type { ClassOrderSheetLine } from '@/api/classes';
import type { ProductOrderLine } from '@/api/shop';
import type { CommerceEvent } from '@/platform/analytics';

function productItem({ prductId, prductNm, optnNm, orderQy, slePc, dscntPc }: ProductOrderLine) {
  const quantity = orderQy || 1;
  return {
    item_id: String(prductId),
    item_name: `${prductNm} (옐루몰)`,
    item_category: '옐루몰',
    item_variant: `${prductNm} ${optnNm}`,
    quantity,
    price: slePc - dscntPc / quantity,
  };
}

const classItem = (kind: string) => (line: ClassOrderSheetLine) => ({
  item_id: String(line.classNo),
  item_name: `${line.bcncNm} (${kind})`,
  item_category: kind,
  item_variant: `${line.bcncNm} ${line.classNm}`,
  quantity: 1,
  price: line.purchsPc ?? 0,
});

/** An order sheet of any kind. The service chooses `prductTy`, which may name a list that the sheet doesn't have. */
type PaidOrder = { prductTy?: string; tmprProductList?: ProductOrderLine[]; tmprClassList?: ClassOrderSheetLine[] };

/** The analytics event for a paid order, if it is known what was bought. */
export function purchaseEvent({ prductTy, tmprProductList, tmprClassList }: PaidOrder = {}): CommerceEvent | undefined {
  const items =
    prductTy === 'P'
      ? tmprProductList?.map(productItem)
      : tmprClassList?.map(classItem(prductTy === 'C' ? '직영센터' : '교구비'));
  return (
    items && { currency: 'KRW', value: items.reduce((sum, { price, quantity }) => sum + price * quantity, 0), items }
  );
}
