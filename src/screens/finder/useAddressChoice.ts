import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import type { AddressRecord } from '@/api/types';
import { YesNo } from '@/base/utils';
import { useOwnAddresses } from '@/components/addresses/useOwnAddresses';
import { useRefetchOnFocus } from '@/components/loading/useQuerySettled';
import { useIsMember } from '@/components/members/forMembers';
import useAsyncStorage from '@/store/useAsyncStorage';

import { isSaved } from './addressChoice';

/**
 * The addresses that a parent can choose from: a member's saved ones, or the one that a guest was left with last. Until
 * `isFound` says that another one was found, the caller's address or the representative one is chosen.
 */
export function useAddressChoice(passed: AddressRecord | undefined, isFound: boolean) {
  const isLogin = useIsMember();
  const isFocused = useIsFocused();
  const own = useOwnAddresses();
  const { data: saved, refetch } = own;
  const [remembered, remember] = useAsyncStorage<AddressRecord | null>('@recentSearchAddress', null);
  useRefetchOnFocus([refetch], isLogin);

  const entries = isLogin ? (saved ?? []) : remembered ? [remembered] : [];
  // Changed or deleted meanwhile, it would be saved again as it was.
  const present = saved && passed && isSaved(passed) ? saved.find(({ adresNo }) => adresNo === passed.adresNo) : passed;
  // A map moved out to sea is shown around a place without a name.
  const first =
    (present?.adres1 ? present : undefined) ??
    (isLogin ? entries.find(({ reprsntAt }) => YesNo(reprsntAt)) : entries[0]);
  // One state: see `useStateOf`.
  const [{ chosen, basis }, setChoice] = useState<{ chosen?: AddressRecord; basis: unknown[] }>({ basis: [] });
  const now = [isFocused, isLogin, passed, saved, remembered];
  if (now.some((value, i) => value !== basis[i]))
    setChoice({ chosen: isFocused && !isFound && first ? first : chosen, basis: now });
  const choose = (address: AddressRecord) => setChoice((choice) => ({ ...choice, chosen: address }));
  return { isLogin, saved, entries, own, chosen, choose, remember };
}
