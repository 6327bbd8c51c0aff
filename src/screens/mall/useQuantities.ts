import { useEffect, useRef, useState } from 'react';

import { messageOf } from '@/api/message';
import { invalidate } from '@/api/queries';
import { updateShopCart, type CartItem } from '@/api/shop';
import { createSerialQueue } from '@/base/serialQueue';
import Toast from '@/components/overlays/Toast';

/** From the last tap on a stepper until the count goes to the server. */
const QUIET = 500;

type Waiting = { orderQy: number; timer: ReturnType<typeof setTimeout> };
type Counts = Partial<Record<number, number>>;

const without = (basketNo: number, { [basketNo]: _, ...others }: Counts) => others;

/**
 * The counts on the steppers of the cart. They change at once; each burst of taps stores one of them, and the cart that is
 * loaded then brings the stored count back: also after a refusal.
 */
export function useQuantities() {
  /** What was chosen and isn't stored yet, by the number of the line. */
  const [counts, setCounts] = useState<Counts>({});
  const waiting = useRef(new Map<number, Waiting>());
  /** The latest attempt for each line: an earlier answer changes nothing. */
  const storing = useRef(new Map<number, symbol>());

  // One after the other: a late count must not overwrite a newer one.
  const [inTurn] = useState(createSerialQueue);

  useEffect(() => {
    const left = waiting.current;
    return () => {
      // Who leaves the cart right after a tap has still chosen.
      left.forEach(({ orderQy, timer }, basketNo) => {
        clearTimeout(timer);
        inTurn(() => updateShopCart({ basketNo, orderQy })).catch(() => undefined);
      });
    };
  }, [inTurn]);

  const forget = (basketNo: number) => {
    clearTimeout(waiting.current.get(basketNo)?.timer);
    waiting.current.delete(basketNo);
    storing.current.delete(basketNo);
    setCounts((now) => without(basketNo, now));
  };
  const store = async (basketNo: number, orderQy: number) => {
    waiting.current.delete(basketNo);
    const attempt = Symbol();
    storing.current.set(basketNo, attempt);
    const isLatest = () => storing.current.get(basketNo) === attempt;
    await inTurn(() => updateShopCart({ basketNo, orderQy })).catch((failure: unknown) => {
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
    waiting.current.set(basketNo, { orderQy, timer: setTimeout(() => void store(basketNo, orderQy), QUIET) });
  };

  return {
    countOf: ({ basketNo, orderQy }: CartItem) => counts[basketNo] ?? orderQy,
    isPending: ({ basketNo }: CartItem) => counts[basketNo] !== undefined,
    /** Until every chosen count is stored and shown by the server. */
    isBusy: Object.keys(counts).length > 0,
    choose,
    /** For a line that is being deleted. */
    forget,
  };
}
