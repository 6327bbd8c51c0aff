import { queriesOf } from '@/api/queries';
import type { ProductCardRecord } from '@/api/shop';
import type { Id } from '@/api/types';
import { emit, type EventName } from '@/base/eventBus';
import { updateCachedEntries } from '@/components/list/updateCachedEntries';

/** Sent by a product's page when its heart changes, to all cards of that product. */
export const ShopProductDetailPickChangeEvent: EventName<[ProductPick]> = 'ShopProductDetailPickChangeEvent';

/** `prductId` is text if a link opened the page. */
export type ProductPick = { prductId: Id; isPick: boolean };

/** The queries of product lists that show hearts. */
export const productLists = queriesOf('hearts');

/** Changes a product in the cached lists, from which a card renders again when it has scrolled away and back. */
export const updateCachedProduct = (prductId: Id, values: Partial<ProductCardRecord>) =>
  updateCachedEntries<ProductCardRecord>(
    productLists,
    (product) => String(product.prductId) === String(prductId),
    values,
  );

/** Updates the heart on all cards of a product after a change on its page. */
export function tellPick(pick: ProductPick) {
  updateCachedProduct(pick.prductId, { isPick: pick.isPick });
  emit(ShopProductDetailPickChangeEvent, pick);
}
