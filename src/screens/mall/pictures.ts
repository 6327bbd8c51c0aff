import type { ProductImage, ProductRecord } from '@/api/shop';
import { YesNo } from '@/base/utils';

/** A product's pictures of one kind, in their order after the representative one. */
export function picturesOf({ imageList }: Pick<ProductRecord, 'imageList'>, imageTyCode: string): ProductImage[] {
  const rank = (picture: ProductImage) => (YesNo(picture.reprsntImage) ? 0 : 1);
  return (imageList ?? [])
    .filter((picture) => picture.imageTyCode === imageTyCode)
    .sort((a, b) => rank(a) - rank(b) || Number(a.ordrSort) - Number(b.ordrSort));
}
