import { getMyTeachingAisPaymentDetail } from '@/api/classes';
import { useOrder } from '@/components/orders/OrderPage';

/** The order of a fee; what asks for its cancellation and what tells of it share the answer. */
export const useFeeOrder = (orderId: string | undefined) =>
  useOrder({
    name: 'MyTeachingAisOrderInfo',
    orderId,
    load: getMyTeachingAisPaymentDetail,
    isWhole: ({ classList }) => classList.length > 0,
  });
