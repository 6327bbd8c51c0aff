import { useState } from 'react';

import { messageOf } from '@/api/message';
import { deleteShopCart } from '@/api/shop';
import { askQuestion } from '@/components/overlays/questions';
import Toast from '@/components/overlays/Toast';
import { whileBusy } from '@/components/overlays/whileBusy';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';

type Line = { basketNo: number };

/** Takes lines out of the cart once the parent agrees, then loads it anew: it shows what the server kept. */
export function useCartDeletion(reload: () => Promise<unknown>) {
  const [isDeleting, setDeleting] = useState(false);
  const remove = useGuardedPress(async (lines: Line[], question: string, onAgreed?: () => void) => {
    if (!lines.length || !(await askQuestion(question))) return;
    onAgreed?.();
    setDeleting(true);
    const work = deleteShopCart(lines.map(({ basketNo }) => ({ basketNo })))
      .catch((failure: unknown) => Toast.show(messageOf(failure)))
      .then(reload);
    await whileBusy(work).finally(() => setDeleting(false));
  }, 500);
  return { isDeleting, remove };
}
