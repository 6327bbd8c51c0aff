import type { Id } from '@/api/types';

/** The page of a product tells every card of it whether it is picked. */
export const ShopProductDetailPickChangeEvent = 'ShopProductDetailPickChangeEvent';

/** The number is text when a link opened the page. */
export type ProductPick = { prductId: Id; isPick: boolean };
