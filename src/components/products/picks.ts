import { queriesOf } from '@/api/queries';
import type { ProductCardRecord } from '@/api/shop';
import type { Id } from '@/api/types';
import { emit, type EventName } from '@/base/eventBus';
import { changeEntries } from '@/components/list/changeEntries';

/** The page of a product tells every card of it whether it is picked. */
export const ShopProductDetailPickChangeEvent: EventName<[ProductPick]> = 'ShopProductDetailPickChangeEvent';

/** The number is text when a link opened the page. */
export type ProductPick = { prductId: Id; isPick: boolean };

/** Lists of products whose records tell whether they are picked. */
export const productLists = queriesOf('hearts');

/** Changes what the loaded lists know of a product: a card that scrolls away and back is drawn from them. */
export const keepCard = (prductId: Id, values: Partial<ProductCardRecord>) =>
  changeEntries<ProductCardRecord>(productLists, (product) => String(product.prductId) === String(prductId), values);

/** Brings the cards of a product in step with its page. */
export function tellPick(pick: ProductPick) {
  keepCard(pick.prductId, { isPick: pick.isPick });
  emit(ShopProductDetailPickChangeEvent, pick);
}
