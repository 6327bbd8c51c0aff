import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { getUserAddressList } from '@/api/mypage';
import type { AddressRecord } from '@/api/types';
import { YesNo } from '@/base/utils';

import { unlessRefused } from './openedOnce';

const usable = (list: AddressRecord[]) => list.filter((address) => address.zipNo);

/** The representative address, else the first one that a parcel can go to. */
const firstChoice = (list: AddressRecord[]) =>
  usable(list).find((address) => YesNo(address.reprsntAt)) ?? usable(list).first();

/** The chosen address as the saved ones have it now. */
const renewed = (address: AddressRecord, list: AddressRecord[]) =>
  usable(list).find(({ adresNo }) => adresNo === address.adresNo) ?? address;

/** Where the order goes: chosen from the saved addresses once they have been loaded, then by the parent. */
export function useDeliveryAddress() {
  const { data, isFetchedAfterMount, isError, refetch } = useQuery({
    queryKey: ['UserAddress'],
    queryFn: getUserAddressList,
    refetchOnMount: 'always',
    retry: unlessRefused,
  });
  const [address, setAddress] = useState<AddressRecord>();
  const [seen, setSeen] = useState<AddressRecord[]>();
  // A list from an earlier screen may be out of date: it doesn't choose.
  if (data && data !== seen && isFetchedAfterMount) {
    setSeen(data);
    setAddress(address ? renewed(address, data) : firstChoice(data));
  }
  const state = data && isFetchedAfterMount ? 'ready' : isError ? 'failed' : 'loading';
  return { address, setAddress, state, reload: () => void refetch() } as const;
}
