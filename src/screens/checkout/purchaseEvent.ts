import type { ClassOrderSheetInfo, ClassOrderSheetLine } from '@/api/classes';
import type { ProductOrderLine } from '@/api/shop';
import type { OrderSheetInfo } from '@/navigation/routes';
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
  price: line.purchsPc,
});

/** The analytics event for a paid order. */
export function purchaseEvent(orderInfo: OrderSheetInfo | undefined): CommerceEvent | undefined {
  if (!orderInfo) return undefined;
  const items =
    orderInfo.prductTy === 'P'
      ? orderInfo.tmprProductList.map(productItem)
      : (orderInfo as ClassOrderSheetInfo).tmprClassList.map(
          classItem(orderInfo.prductTy === 'C' ? '직영센터' : '교구비'),
        );
  return { currency: 'KRW', value: items.reduce((sum, { price, quantity }) => sum + price * quantity, 0), items };
}
