import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { getClassListWithAssociatedChildren } from '@/api/classes';
import type { ChildRecord } from '@/api/types';

/** The child that a souvenir is for, and its classes. The query's data are null if the child never had any. */
export function useChildClasses() {
  const [child, choose] = useState<ChildRecord>();
  const query = useQuery({
    queryKey: ['ClassesOfChild', child?.chldrnNo],
    queryFn: async () => (await getClassListWithAssociatedChildren({ chldrnNo: child!.chldrnNo })) ?? null,
    enabled: child !== undefined,
  });
  return { child, choose, query };
}
