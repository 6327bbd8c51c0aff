import type { CartItem, DeliveryFees, ProductCart } from '@/api/shop';
import {
  ProductOptionStatusCode,
  ProductOptionStatusCodeName,
  ProductStatusCode,
  ProductStatusCodeName,
} from '@/base/constants';
import { sumOf } from '@/base/price';

import { surchargeOf } from './purchase';

/** The own warehouse; everything else comes from partners. */
const OWN = '100001';

/** What the chosen option costs more, for all pieces. */
const surcharge = ({ optionList, orderQy }: CartItem) => surchargeOf(optionList?.[0]) * orderQy;
/** What a line costs, and what it would cost without its discount: with the quantity that the server has stored. */
export const linePrice = (line: CartItem) => line.purchsPc + surcharge(line);
export const fullLinePrice = (line: CartItem) => line.slePc * line.orderQy + surcharge(line);

/** Why a product can't be had now, else nothing. */
export function refusalOf({ invntryQy, sttsCode, optionList }: CartItem) {
  const option = optionList?.[0]?.sleSttsCode;
  if (sttsCode !== ProductStatusCode.Normal) return ProductStatusCodeName[sttsCode] ?? '';
  if (option !== ProductOptionStatusCode.Normal) return (option && ProductOptionStatusCodeName[option]) ?? '';
  return invntryQy ? undefined : '일시품절';
}

/** What of these lines the service would sell in one order: a single piece too many makes it refuse them all. */
export function orderable(lines: CartItem[]) {
  const wanted = new Map<number, number>();
  return lines.filter((line) => {
    const count = (wanted.get(line.prductId) ?? 0) + line.orderQy;
    if (refusalOf(line) || count > line.invntryQy) return false;
    wanted.set(line.prductId, count);
    return true;
  });
}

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
    price: sumOf(lines, fullLinePrice),
    discount: -sumOf(lines, (line) => line.dscntPc),
    delivery:
      fees || lines.length === 0
        ? sumOf((fees?.deliveryList ?? []).filter(isMeant), (partner) => partner.deliveryFee + partner.addDeliveryFee)
        : null,
  };
}

/** At the foot of the cart. */
export function cartTotals(selected: CartItem[], deliveryFee: number | undefined) {
  const delivery = selected.length > 0 ? (deliveryFee ?? null) : 0;
  return {
    price: sumOf(selected, fullLinePrice),
    discount: -sumOf(selected, (line) => line.dscntPc),
    delivery,
    total: delivery === null ? null : sumOf(selected, linePrice) + delivery,
  };
}

/** Bounds of a line's count: all its lines share the product's stock. `countOf` knows what the steppers show. */
export function lineBounds(line: CartItem, section: CartItem[], countOf: (line: CartItem) => number) {
  const others = section.filter((other) => other.prductId === line.prductId && other.basketNo !== line.basketNo);
  const { invntryQy, mummOrderQy, mxmmOrderQy } = line;
  return {
    least: Math.max(1, mummOrderQy ?? 1),
    most: Math.min(invntryQy - sumOf(others, countOf), mxmmOrderQy ?? 999),
  };
}
