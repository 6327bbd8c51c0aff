import type { EventName } from '@/base/eventBus';

/** A fee was paid or its cancellation asked for: the history loads anew. */
export const PaymentListEvent: EventName = 'PaymentListEvent';
