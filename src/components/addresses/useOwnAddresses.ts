import { useQuery } from '@tanstack/react-query';

import { savedAddresses } from '@/api/mypage';
import type { AddressRecord } from '@/api/types';
import { useIsMember } from '@/components/members/forMembers';

/** The member's saved addresses, for screens that guests see too: for them no request is sent. */
export function useOwnAddresses<Data = AddressRecord[]>(
  options: { select?: (saved: AddressRecord[]) => Data; refetchOnMount?: 'always' } = {},
) {
  const { queryKey, queryFn } = savedAddresses;
  return useQuery<AddressRecord[], Error, Data, typeof queryKey>({
    queryKey,
    queryFn,
    ...options,
    enabled: useIsMember(),
  });
}
