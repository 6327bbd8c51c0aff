import { useState } from 'react';

import { messageOf } from '@/api/message';
import { invalidate } from '@/api/queries';
import { deleteShopCart } from '@/api/shop';
import { askQuestion } from '@/components/overlays/questions';
import Toast from '@/components/overlays/Toast';
import { whileBusy } from '@/components/overlays/whileBusy';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';

type Line = { basketNo: number };

/** Deletes lines from the cart if the parent agrees, and stays busy until the cart has reloaded. */
export function useCartDeletion() {
  const [isDeleting, setDeleting] = useState(false);
  const remove = useGuardedPress(async (lines: Line[], question: string, onAgreed?: () => void) => {
    if (!lines.length || !(await askQuestion(question))) return;
    onAgreed?.();
    setDeleting(true);
    const work = deleteShopCart(lines.map(({ basketNo }) => ({ basketNo })))
      .catch((failure: unknown) => Toast.show(messageOf(failure)))
      .then(() => invalidate('cart'));
    await whileBusy(work).finally(() => setDeleting(false));
  }, 500);
  return { isDeleting, remove };
}
