import { invalidate } from '@/api/queries';
import { pickShopProduct, type ProductCardRecord } from '@/api/shop';
import { useEventEmitter } from '@/base/eventBus';
import { usePick } from '@/components/hearts/usePick';

import { updateCachedProduct, ShopProductDetailPickChangeEvent } from './picks';

/** The heart of a product's card. It also changes with the heart on the product's page. */
export function useCardPick(product: ProductCardRecord) {
  const { prductId } = product;
  const { picked, setPicked, toggle } = usePick({
    id: `P${prductId}`,
    record: product,
    picked: product.isPick,
    send: (isPick) => pickShopProduct(isPick, prductId),
    keep: (isPick) => updateCachedProduct(prductId, { isPick }),
    onRefused: () => void invalidate('hearts'), // the server may have saved the change, and only its response was lost
  });
  useEventEmitter(ShopProductDetailPickChangeEvent, (pick) => {
    if (String(pick.prductId) === String(prductId)) setPicked(pick.isPick);
  });
  return { picked, toggle };
}
