import { useQuery } from '@tanstack/react-query';

import { savedChildren } from '@/api/mypage';

/** The member's children. */
export function useChildren() {
  return useQuery(savedChildren);
}
