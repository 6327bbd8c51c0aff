import type { OrderRecord } from '@/api/types';
import { CustomerCenterPhone } from '@/base/settings';
import { showNotice } from '@/components/overlays/questions';

/** Opens the form that cancels an order, if the service offers reasons: it requires one of them in the request. */
export function openCancellation({ canclMassgeList }: OrderRecord, open: () => void) {
  if (canclMassgeList?.length) open();
  else
    void showNotice(`앱에서 취소할 수 없는 주문입니다.\n고객센터(${CustomerCenterPhone}) 또는 1:1문의로 접수해주세요.`);
}
