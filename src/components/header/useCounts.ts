import { useQuery, type RefetchOptions } from '@tanstack/react-query';

import { alarmCount } from '@/api/common';
import { queryClient } from '@/api/queryClient';
import { cartCount } from '@/api/shop';
import { useIsMember } from '@/components/members/forMembers';

/** The numbers on the headers' buttons, which all headers share; a guest has none. */
export function useCounts() {
  const shared = { enabled: useIsMember(), refetchOnMount: false };
  const { data: cart = 0 } = useQuery({ ...cartCount, ...shared });
  const { data: alarms = 0 } = useQuery({ ...alarmCount, ...shared });
  return { cart, alarms };
}

/** Nobody says that a notification has come: whoever comes into view asks. */
export const countAlarms = (how: RefetchOptions) => queryClient.refetchQueries(alarmCount, how);
