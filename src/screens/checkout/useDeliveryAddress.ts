import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { savedAddresses } from '@/api/mypage';
import type { AddressRecord } from '@/api/types';
import { YesNo } from '@/base/utils';

const usable = (list: AddressRecord[]) => list.filter((address) => address.zipNo);

/** The representative address, else the first one that a parcel can go to. */
const firstChoice = (list: AddressRecord[]) =>
  usable(list).find((address) => YesNo(address.reprsntAt)) ?? usable(list).first();

const isIn = (list: AddressRecord[] = [], address: AddressRecord) =>
  list.some(({ adresNo }) => adresNo === address.adresNo);

/** The chosen address as the saved ones have it now. */
const renewed = (address: AddressRecord, list: AddressRecord[]) =>
  usable(list).find(({ adresNo }) => adresNo === address.adresNo) ?? address;

/** Where the order goes: chosen from the saved addresses once they have been loaded, then by the parent. */
export function useDeliveryAddress() {
  const { data, isFetchedAfterMount, isFetching, isError, error, refetch } = useQuery({
    ...savedAddresses,
    refetchOnMount: 'always',
  });
  // One from an earlier screen may be out of date: it doesn't choose.
  const list = isFetchedAfterMount && !isError ? data : undefined;
  // One state: see `useStateOf`.
  const [{ address, seen }, setChoice] = useState<{ address?: AddressRecord; seen?: AddressRecord[] }>({});
  if (list && list !== seen) {
    const isDeleted = address && isIn(seen, address) && !isIn(list, address);
    setChoice({ address: address && !isDeleted ? renewed(address, list) : firstChoice(list), seen: list });
  }
  const setAddress = (chosen: AddressRecord) => setChoice((choice) => ({ ...choice, address: chosen }));
  const state = list ? 'ready' : isError && !isFetching ? 'failed' : 'loading';
  return { address, setAddress, state, failure: error, reload: () => void refetch() } as const;
}
