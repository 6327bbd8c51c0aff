import { useEffect, useRef, useState } from 'react';

import { messageOf } from '@/api/message';
import { invalidate } from '@/api/queries';
import { updateShopCart, type CartItem } from '@/api/shop';
import { createSerialQueue } from '@/base/serialQueue';
import Toast from '@/components/overlays/Toast';

/** The wait after the last tap on a stepper before its count is sent. */
const DEBOUNCE = 500;

type Waiting = { orderQy: number; timer: ReturnType<typeof setTimeout> };
type Counts = Partial<Record<number, number>>;

const without = (basketNo: number, { [basketNo]: _, ...others }: Counts) => others;

/**
 * The counts on the steppers of the cart. They change at once and are sent with a debounce. Then the cart reloads and
 * the stepper shows the stored count, also if the server has refused the new one.
 */
export function useQuantities() {
  /** The new counts that aren't stored yet, by `basketNo`. */
  const [counts, setCounts] = useState<Counts>({});
  const waiting = useRef(new Map<number, Waiting>());
  /** The latest request for each line. Responses to earlier requests are ignored. */
  const storing = useRef(new Map<number, symbol>());

  // Sends the requests one after the other: a late one must not overwrite a newer count.
  const [enqueue] = useState(createSerialQueue);

  useEffect(() => {
    const left = waiting.current;
    return () => {
      // Sends the waiting counts at once if the parent leaves the cart right after a tap.
      left.forEach(({ orderQy, timer }, basketNo) => {
        clearTimeout(timer);
        enqueue(() => updateShopCart({ basketNo, orderQy })).catch(() => undefined);
      });
    };
  }, [enqueue]);

  const forget = (basketNo: number) => {
    clearTimeout(waiting.current.get(basketNo)?.timer);
    waiting.current.delete(basketNo);
    storing.current.delete(basketNo);
    setCounts((now) => without(basketNo, now));
  };
  const store = async (basketNo: number, orderQy: number) => {
    waiting.current.delete(basketNo);
    const request = Symbol();
    storing.current.set(basketNo, request);
    const isLatest = () => storing.current.get(basketNo) === request;
    await enqueue(() => updateShopCart({ basketNo, orderQy })).catch((failure: unknown) => {
      if (isLatest()) Toast.show(messageOf(failure));
    });
    await invalidate('cart');
    if (!isLatest()) return;
    if (waiting.current.has(basketNo))
      storing.current.delete(basketNo); // another count was chosen meanwhile
    else forget(basketNo);
  };
  const choose = ({ basketNo, orderQy: stored }: CartItem, orderQy: number) => {
    clearTimeout(waiting.current.get(basketNo)?.timer);
    if (orderQy === stored && !storing.current.has(basketNo)) return forget(basketNo);
    setCounts((before) => ({ ...before, [basketNo]: orderQy }));
    waiting.current.set(basketNo, { orderQy, timer: setTimeout(() => void store(basketNo, orderQy), DEBOUNCE) });
  };

  return {
    countOf: ({ basketNo, orderQy }: CartItem) => counts[basketNo] ?? orderQy,
    isPending: ({ basketNo }: CartItem) => counts[basketNo] !== undefined,
    /** True until every new count is stored and the cart has reloaded. */
    isBusy: Object.keys(counts).length > 0,
    choose,
    /** Drops the new count of a line that is being deleted. */
    forget,
  };
}
