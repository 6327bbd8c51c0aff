import type { ProductOrderRecord } from '@/api/shop';
import { useNavigation } from '@/navigation/navigation';

import { MyShopOrderProduct } from './MyShopOrderProduct';

/** The products of an order, parcel by parcel. */
export function OrderedProducts({ dlvyList }: Pick<ProductOrderRecord, 'dlvyList'>) {
  const navigation = useNavigation();
  return dlvyList.map((delivery, parcel) =>
    delivery.productList.map((product, index) => (
      <MyShopOrderProduct key={`${parcel}-${index}`} {...{ product, delivery, index, navigation }} />
    )),
  );
}
