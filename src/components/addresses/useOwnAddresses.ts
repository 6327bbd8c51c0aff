import { useQuery } from '@tanstack/react-query';

import { savedAddresses } from '@/api/mypage';
import type { AddressRecord } from '@/api/types';
import { useIsMember } from '@/components/members/forMembers';

/** The member's saved addresses, on a screen for everybody: a guest has none, and isn't asked for them. */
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
