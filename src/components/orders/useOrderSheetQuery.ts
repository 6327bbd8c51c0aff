import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

type OpenedOnceOptions<Data> = Pick<UseQueryOptions<Data>, 'queryKey' | 'retry'> & {
  queryFn: () => Promise<Data>;
  enabled: boolean;
};

/**
 * A query of an order sheet. It loads each time the sheet opens, and never reloads by itself: another response would be
 * another order, while the parent is paying for this one.
 */
export const useOrderSheetQuery = <Data>(options: OpenedOnceOptions<Data>) =>
  useQuery({ ...options, gcTime: 0, staleTime: 'static' });
