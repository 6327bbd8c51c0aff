import { useQuery, type RefetchOptions } from '@tanstack/react-query';

import { alarmCount } from '@/api/common';
import { queryClient } from '@/api/queryClient';
import { cartCount } from '@/api/shop';
import { useIsMember } from '@/components/members/forMembers';

/** The numbers on the headers' cart and alarm buttons; all headers share them, and guests have none. */
export function useCounts() {
  const shared = { enabled: useIsMember(), refetchOnMount: false };
  const { data: cart = 0 } = useQuery({ ...cartCount, ...shared });
  const { data: alarms = 0 } = useQuery({ ...alarmCount, ...shared });
  return { cart, alarms };
}

/** Reloads the number of notifications. Not every new one comes as a push message, so screens call this, too. */
export const refetchAlarmCount = (how: RefetchOptions) => queryClient.refetchQueries(alarmCount, how);
