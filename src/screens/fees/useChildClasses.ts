import { useRef, useState } from 'react';

import { getClassListWithAssociatedChildren, type RecentClassRecord } from '@/api/classes';
import { messageOf } from '@/api/message';
import type { ChildRecord } from '@/api/types';

type Classes = {
  child?: ChildRecord;
  /** Absent after an answer without a list: the child never had a class. */
  list: readonly RecentClassRecord[] | undefined;
  isLoading?: boolean;
  failure?: string;
};

/** The child that a souvenir is for, and its classes: only the answer for the child now chosen counts. */
export function useChildClasses() {
  const [classes, setClasses] = useState<Classes>({ list: [] });
  const asked = useRef<ChildRecord>(undefined);
  const load = async (child: ChildRecord) => {
    asked.current = child;
    setClasses({ child, list: [], isLoading: true });
    const answer = await getClassListWithAssociatedChildren({ chldrnNo: child.chldrnNo }).then(
      (list) => ({ child, list: list ?? undefined }),
      (failure: unknown) => ({ child, list: [], failure: messageOf(failure) }),
    );
    if (asked.current === child) setClasses(answer);
  };
  return { ...classes, load };
}
