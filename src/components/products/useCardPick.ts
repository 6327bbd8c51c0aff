import { invalidate } from '@/api/queries';
import { pickShopProduct, type ProductCardRecord } from '@/api/shop';
import { useEventEmitter } from '@/base/eventBus';
import { usePick } from '@/components/hearts/usePick';

import { keepCard, ShopProductDetailPickChangeEvent } from './picks';

/** The heart of a product's card; it follows the product's page. */
export function useCardPick(product: ProductCardRecord) {
  const { prductId } = product;
  const { picked, setPicked, toggle } = usePick({
    id: `P${prductId}`,
    record: product,
    picked: product.isPick,
    send: (isPick) => pickShopProduct(isPick, prductId),
    keep: (isPick) => keepCard(prductId, { isPick }),
    onRefused: () => void invalidate('hearts'), // the answer alone may have been lost
  });
  useEventEmitter(ShopProductDetailPickChangeEvent, (pick) => {
    if (String(pick.prductId) === String(prductId)) setPicked(pick.isPick);
  });
  return { picked, toggle };
}
