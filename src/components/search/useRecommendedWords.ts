import { useQuery, type QueryKey } from '@tanstack/react-query';

import { getCommonCodeList } from '@/api/common';

/** The words that a common-code group recommends to search for; none while they aren't there. */
export function useRecommendedWords(queryKey: QueryKey, group: string) {
  const { data } = useQuery({ queryKey, queryFn: () => getCommonCodeList(group) });
  return data ?? [];
}
