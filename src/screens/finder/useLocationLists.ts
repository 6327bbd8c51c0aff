import { useQuery } from '@tanstack/react-query';

import { getClassPlaceList, getDroperList, getInstrctrList } from '@/api/classes';
import { getCommonCodeList } from '@/api/common';
import type { AddressRecord } from '@/api/types';
import { CommonCodeGroups } from '@/base/constants';
import { usePagedQuery } from '@/components/list/usePagedQuery';
import type { LocationFilter } from '@/navigation/routes';

import { isSearch } from './locationFilter';

/** Places around an address, or the results of a search. A search uses the address only for the distances. */
export const useClassPlaces = (address: AddressRecord | undefined, filter: LocationFilter) =>
  usePagedQuery({
    queryKey: ['ClassPlaceList', ...[address, filter].filter(Boolean)],
    load: (pageNum) => getClassPlaceList({ ...filter, ...address, pageNum, pageSize: 20 }),
    pageOf: (page) => page,
    keyOf: ({ bcncNo }) => bcncNo,
    enabled: Boolean(address) || isSearch(filter),
    keepsEntries: isSearch(filter),
  });
export type ClassPlaces = ReturnType<typeof useClassPlaces>;

export const useInstructors = (address: AddressRecord | undefined, filter: LocationFilter, enabled: boolean) =>
  usePagedQuery({
    queryKey: ['InstructorList', ...[address, filter].filter(Boolean)],
    load: (pageNum) => getInstrctrList({ ...filter, ...address, pageNum, pageSize: 20 }),
    pageOf: (page) => page,
    keyOf: ({ instrctrNo }) => instrctrNo,
    enabled,
    keepsEntries: isSearch(filter),
  });
export type Instructors = ReturnType<typeof useInstructors>;

/** The centres that the company runs itself, the nearest first. */
export const useCentres = (address: AddressRecord | undefined, enabled: boolean) =>
  useQuery({
    queryKey: ['DroperList', address],
    queryFn: () => getDroperList({ ...address }),
    enabled: enabled && Boolean(address?.la && address.lo),
  });

/** The options of the filter popup. */
export function usePlaceCodes() {
  const { data: expsrCodeList = [], isPending: awaitsKinds } = useQuery({
    queryKey: ['ExpsrCodeList'],
    queryFn: () => getCommonCodeList(CommonCodeGroups.EXPSR_CODE),
  });
  const { data: posblPlaceCodeList = [], isPending: awaitsStates } = useQuery({
    queryKey: ['PosblPlaceCodeList'],
    queryFn: () => getCommonCodeList(CommonCodeGroups.POSBL_PLACE_CODE),
  });
  return { expsrCodeList, posblPlaceCodeList, isReady: !awaitsKinds && !awaitsStates };
}
