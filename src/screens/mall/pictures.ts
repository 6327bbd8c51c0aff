import type { ProductImage, ProductRecord } from '@/api/shop';
import { YesNo } from '@/base/utils';

/** A product's pictures of one kind in their order, the one that stands for the product first. */
export function picturesOf({ imageList }: Pick<ProductRecord, 'imageList'>, imageTyCode: string): ProductImage[] {
  const first = (picture: ProductImage) => (YesNo(picture.reprsntImage) ? 0 : 1);
  return (imageList ?? [])
    .filter((picture) => picture.imageTyCode === imageTyCode)
    .sort((a, b) => first(a) - first(b) || Number(a.ordrSort) - Number(b.ordrSort));
}
