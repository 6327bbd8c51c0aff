import type { InfiniteData } from '@tanstack/react-query';

import { queryClient } from '@/api/queryClient';
import type { ProductCardRecord } from '@/api/shop';
import type { Id, PagedList } from '@/api/types';
import { emit, type EventName } from '@/base/eventBus';

/** The page of a product tells every card of it whether it is picked. */
export const ShopProductDetailPickChangeEvent: EventName<[ProductPick]> = 'ShopProductDetailPickChangeEvent';

/** The number is text when a link opened the page. */
export type ProductPick = { prductId: Id; isPick: boolean };

type Pages = InfiniteData<PagedList<ProductCardRecord> | null>;

/** Lists of products whose records tell whether they are picked. */
const lists = ['ShopProductList', 'ShopProductListSearch'];

/** Changes the loaded lists too: a card that scrolls away and back is drawn from them. */
export function keepPick({ prductId, isPick }: ProductPick) {
  const isMeant = (product: ProductCardRecord) =>
    String(product.prductId) === String(prductId) && product.isPick !== isPick;
  queryClient.setQueriesData<Pages>({ predicate: ({ queryKey: [name] }) => lists.includes(String(name)) }, (data) =>
    data?.pages.some((page) => page?.list.some(isMeant))
      ? {
          ...data,
          pages: data.pages.map((page) =>
            page?.list.some(isMeant)
              ? { ...page, list: page.list.map((product) => (isMeant(product) ? { ...product, isPick } : product)) }
              : page,
          ),
        }
      : data,
  );
}

/** Brings the cards of a product in step with its page. */
export function tellPick(pick: ProductPick) {
  keepPick(pick);
  emit(ShopProductDetailPickChangeEvent, pick);
}
