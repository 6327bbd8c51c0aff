import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { useAppSelector } from '@/store/hooks';

type OpenedOnceOptions<Data> = Pick<UseQueryOptions<Data>, 'queryKey' | 'retry'> & {
  queryFn: () => Promise<Data>;
  enabled?: boolean;
};

/**
 * For the queries of an order sheet. Each opening asks anew and then never again by itself: another answer would be
 * another order, while the parent is paying for this one.
 */
export function useOpenedOnce<Data>({ enabled = true, ...options }: OpenedOnceOptions<Data>) {
  const isLogin = useAppSelector((state) => state.user.isLogin);
  return useQuery({ ...options, enabled: enabled && isLogin, gcTime: 0, staleTime: 'static' });
}
