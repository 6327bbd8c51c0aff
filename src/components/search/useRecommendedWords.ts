import { useQuery, type QueryKey } from '@tanstack/react-query';

import { getCommonCodeList } from '@/api/common';

/** The recommended search words of a common-code group; undefined until they have loaded. */
export const useRecommendedWords = (queryKey: QueryKey, group: string) =>
  useQuery({ queryKey, queryFn: () => getCommonCodeList(group) }).data;
