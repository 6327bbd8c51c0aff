import type { CartItem, ClassCartItem, DeliveryFees, ProductCart } from '@/api/shop';

/** The own warehouse; everything else comes from partners. */
const OWN = '100001';

const sum = <Entry>(entries: readonly Entry[], value: (entry: Entry) => number) =>
  entries.reduce((total, entry) => total + value(entry), 0);

/** What the chosen option costs more, for all pieces. */
const surcharge = ({ optionList, orderQy = 0 }: CartItem) => Math.max(0, optionList?.[0]?.aditPc ?? 0) * orderQy;
/** What a line costs, and what it would cost without its discount: with the quantity that the server has stored. */
export const priceOf = (line: CartItem) => (line.purchsPc ?? 0) + surcharge(line);
export const fullPriceOf = (line: CartItem) => (line.slePc ?? 0) * (line.orderQy ?? 0) + surcharge(line);

export type CartSection = {
  key: string;
  title: string;
  items: CartItem[];
  /** Can't be bought. */
  stopped: boolean;
  own: boolean;
};

/** A section for each partner, then one for what can't be bought. */
export function productSections({ salePrductList, stopPrductList }: Partial<ProductCart> = {}): CartSection[] {
  const partners = new Map<string, CartItem[]>();
  for (const line of salePrductList ?? []) partners.set(line.prtnrId, [...(partners.get(line.prtnrId) ?? []), line]);
  const isNumber = (id: string) => /^(0|[1-9]\d*)$/.test(id);
  const ids = [...partners.keys()];
  const ordered = [...ids.filter(isNumber).sort((a, b) => Number(a) - Number(b)), ...ids.filter((id) => !isNumber(id))];
  const sections = ordered.map((id) => {
    const items = partners.get(id)!;
    return { key: id, title: items[0]!.prtnrRm ?? '기타 출고', items, stopped: false, own: id === OWN };
  });
  if (!stopPrductList?.length) return sections;
  return [...sections, { key: 'stop', title: '구매불가제품', items: stopPrductList, stopped: true, own: false }];
}

/** Below a section: the selected lines of the own warehouse, or those of all partners together. */
export function sectionTotals({ own }: CartSection, selected: CartItem[], fees: DeliveryFees | undefined) {
  const isMeant = ({ prtnrId }: { prtnrId: string }) => (prtnrId === OWN) === own;
  const lines = selected.filter(isMeant);
  return {
    price: sum(lines, fullPriceOf),
    discount: -sum(lines, (line) => line.dscntPc ?? 0),
    delivery: sum(
      (fees?.deliveryList ?? []).filter(isMeant),
      (partner) => (partner.deliveryFee ?? 0) + (partner.addDeliveryFee ?? 0),
    ),
  };
}

/** At the foot of the cart. */
export function cartTotals(selected: CartItem[], delivery = 0) {
  return {
    price: sum(selected, fullPriceOf),
    discount: -sum(selected, (line) => line.dscntPc ?? 0),
    delivery,
    total: sum(selected, priceOf) + delivery,
  };
}

/** Bounds of a line's count: all its lines share the product's stock. `countOf` knows what the steppers show. */
export function boundsOf(line: CartItem, section: CartItem[], countOf: (line: CartItem) => number) {
  const others = section.filter((other) => other.prductId === line.prductId && other.basketNo !== line.basketNo);
  const { invntryQy = 0, mummOrderQy, mxmmOrderQy } = line;
  return { least: Math.max(1, mummOrderQy ?? 1), most: Math.min(invntryQy - sum(others, countOf), mxmmOrderQy ?? 999) };
}

/** Each promotion once: its own discount for the first class, for the others that of the class. */
export function promotionsOf(selected: ClassCartItem[]) {
  const amounts = new Map<string, number>();
  for (const { promotion, dscntPc } of selected) {
    if (!promotion?.promtnNm) continue;
    const { promtnNm } = promotion;
    const before = amounts.get(promtnNm);
    amounts.set(promtnNm, before === undefined ? (promotion.dscntPc ?? 0) : before + (dscntPc ?? 0));
  }
  return [...amounts];
}

export const classTotals = (selected: ClassCartItem[]) => ({
  price: sum(selected, (line) => line.slePc ?? 0),
  discount: -sum(selected, (line) => line.dscntPc ?? 0),
  total: sum(selected, (line) => line.purchsPc ?? 0),
});
