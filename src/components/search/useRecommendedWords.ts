import { useQuery, type QueryKey } from '@tanstack/react-query';

import { getCommonCodeList } from '@/api/common';

/** The recommended search words of a common-code group; an empty list until they have loaded. */
export function useRecommendedWords(queryKey: QueryKey, group: string) {
  const { data } = useQuery({ queryKey, queryFn: () => getCommonCodeList(group) });
  return data ?? [];
}
