import { messageOf } from '@/api/message';
import type { Id } from '@/api/types';
import { useCheckLogin } from '@/components/members/useCheckLogin';
import Toast from '@/components/overlays/Toast';
import { needsSignIn } from '@/navigation/links';
import { openByName } from '@/navigation/openByName';
import type { RouteName } from '@/navigation/routes';

/** These show what another screen hands them. Without it they are blank, or tell of an order that isn't there. */
const handedOn: readonly RouteName[] = [
  'ReservationSelectDate',
  'ReservationSelectTeacher',
  'ReservationSelectChildren',
  'ReservationStepLast',
  'ShopOrderSheet',
  'ShopOrderSheetCouponList',
  'ShopOrderFinish',
  'ShopPayment',
  'ClassOrderSheet',
  'ClassOrderSheetCouponList',
  'MyShopOrderCancel',
  'MyClassOrderCancel',
  'TeachingAisPayment',
  'ClassChange',
  'ClassChangeDetail',
  'AttendenceStatPopup',
  'ShopProductReviewDetail',
  'CommunityImageDetail',
  'MediaViewer',
  'ImageDetail',
  'ImageZoomViewer',
  'AgreeTerms',
  'WebViewModal',
];

/** Opens a screen that a text of the server names: asks a guest to sign in where it is for members. */
export function useOpenRoute() {
  const { asMember } = useCheckLogin();
  return (route: string, eventNo: Id | undefined) => {
    const open = () => openByName(route, { eventNo });
    if (handedOn.some((name) => name === route)) Toast.show(messageOf(undefined));
    else if (needsSignIn(`/${route}`)) void asMember(open);
    else open();
  };
}
