import { useState } from 'react';

import type { AddressRecord } from '@/api/types';
import { YesNo } from '@/base/utils';
import { useOwnAddresses } from '@/components/addresses/useOwnAddresses';
import { useRefetchOnFocus } from '@/components/loading/useQuerySettled';
import { useIsMember } from '@/components/members/forMembers';
import useAsyncStorage from '@/store/useAsyncStorage';

import { isSaved } from './addressChoice';

/**
 * The addresses that a parent can choose from: a member's saved ones, or the one that a guest used last. The passed
 * address is chosen at first, or else the representative one. `isFound` says that her choice is a new address.
 */
export function useAddressChoice(passed: AddressRecord | undefined, isFound: boolean) {
  const isLogin = useIsMember();
  const own = useOwnAddresses();
  const { data: saved, refetch } = own;
  const [remembered, remember] = useAsyncStorage<AddressRecord | null>('@recentSearchAddress', null);
  useRefetchOnFocus([refetch], isLogin);

  const entries = isLogin ? (saved ?? []) : remembered ? [remembered] : [];
  // The passed address may have been changed or deleted since.
  const present = saved && passed && isSaved(passed) ? saved.find(({ adresNo }) => adresNo === passed.adresNo) : passed;
  // An address without a text can't be chosen: the map may have been moved out to sea.
  const first =
    (present?.adres1 ? present : undefined) ??
    (isLogin ? entries.find(({ reprsntAt }) => YesNo(reprsntAt)) : entries[0]);
  const [picked, choose] = useState<AddressRecord>();
  const chosen = (isFound ? picked : entries.find(({ adresNo }) => adresNo === picked?.adresNo)) ?? first;
  return { isLogin, saved, entries, own, chosen, choose, remember };
}
