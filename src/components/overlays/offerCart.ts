import { ButtonType } from '@/components/controls/Button';
import type { useNavigation } from '@/navigation/navigation';

import Popup, { PopupPosition } from './Popup';

/** Says that something lies in the cart now, and leads there when wanted. */
export function offerCart(navigation: ReturnType<typeof useNavigation>, tabIndex?: number) {
  if (!navigation.isFocused()) return; // the parent has gone on, and the question would cover another screen
  Popup.show({
    position: PopupPosition.Middle,
    message: '장바구니에 담았습니다.',
    buttons: [
      { label: '장바구니', type: ButtonType.activatedGray },
      { label: '계속 쇼핑하기', type: ButtonType.activatedBlack },
    ],
    onSelected: (button) => {
      if (button === 0) navigation.push('ShopCart', tabIndex === undefined ? undefined : { tabIndex });
    },
  });
}
