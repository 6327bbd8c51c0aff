import type { ClassCartItem } from '@/api/shop';
import ClassInfoCard from '@/components/orders/ClassInfoCard';
import { useNavigation } from '@/navigation/navigation';

import { CartLine } from './CartLine';
import type { CartSelection } from './useCartSelection';

type ShopCartClassItemProps = {
  item: ClassCartItem;
  /** The class can't be booked any more. */
  stopped: boolean;
  selection: CartSelection<ClassCartItem>;
  onRemove: () => void;
  onOrder: () => void;
};

/** A class in the cart, for one child. */
export function ShopCartClassItem({ item, stopped, selection, onRemove, onOrder }: ShopCartClassItemProps) {
  const navigation = useNavigation();
  const { bcncNo, classNo, classKndNm, classNm, imageList, purchsPc, dscntPc, slePc } = item;
  return (
    <CartLine
      name={classKndNm}
      picture={imageList?.[0]?.fileUrl}
      band={stopped ? '예약불가' : undefined}
      note={classNm}
      price={purchsPc}
      before={dscntPc > 0 ? slePc : undefined}
      stopped={stopped}
      selected={selection.isSelected(item)}
      onToggle={() => selection.toggle(item)}
      onRemove={onRemove}
      onOpen={() => {
        if (bcncNo) navigation.push('DroperReservationDetail', { classNo, bcncNo });
      }}
      order={{ label: '바로예약', onPress: onOrder }}
    >
      <ClassInfoCard {...item} disabled={stopped} />
    </CartLine>
  );
}
