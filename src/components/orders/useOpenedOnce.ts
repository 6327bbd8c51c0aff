import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

type OpenedOnceOptions<Data> = Pick<UseQueryOptions<Data>, 'queryKey' | 'retry'> & {
  queryFn: () => Promise<Data>;
  enabled?: boolean;
};

/**
 * For the queries of an order sheet. Each opening asks anew and then never again by itself: another answer would be
 * another order, while the parent is paying for this one.
 */
export const useOpenedOnce = <Data>(options: OpenedOnceOptions<Data>) =>
  useQuery({ ...options, gcTime: 0, staleTime: 'static' });
