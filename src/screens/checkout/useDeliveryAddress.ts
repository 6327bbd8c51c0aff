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

/** The chosen address with the corrections that it has got since. */
const latest = (address: AddressRecord, list: AddressRecord[]) =>
  usable(list).find(({ adresNo }) => adresNo === address.adresNo) ?? address;

/** The delivery address: chosen from the saved ones as soon as they have loaded, until the parent chooses another. */
export function useDeliveryAddress() {
  const { data, isFetchedAfterMount, isFetching, isError, error, refetch } = useQuery({
    ...savedAddresses,
    refetchOnMount: 'always',
  });
  // A cached list may be outdated, so no address is chosen from it.
  const list = isFetchedAfterMount && !isError ? data : undefined;
  // Both are one state, for the reason that `useStateOf` gives.
  const [{ address, seen }, setChoice] = useState<{ address?: AddressRecord; seen?: AddressRecord[] }>({});
  if (list && list !== seen) {
    const isDeleted = address && isIn(seen, address) && !isIn(list, address);
    setChoice({ address: address && !isDeleted ? latest(address, list) : firstChoice(list), seen: list });
  }
  const setAddress = (chosen: AddressRecord) => setChoice((choice) => ({ ...choice, address: chosen }));
  const state = list ? 'ready' : isError && !isFetching ? 'failed' : 'loading';
  return { address, setAddress, state, failure: error, reload: () => void refetch() } as const;
}
