import { useMutation } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import type { AddressRecord } from '@/api/types';
import { useResultEvent } from '@/base/eventBus';
import { checkPermissionPopupByType, PlatformPermissions } from '@/components/overlays/permissions';
import { useNavigation } from '@/navigation/navigation';

import { getAddress } from './localSearch';

/** The address that a list is shown around: the passed one, or else the phone's position. */
export function useListAddress(passed: AddressRecord | undefined) {
  const navigation = useNavigation();
  const [address, setAddress] = useState(passed);
  const {
    mutate: locate,
    isIdle,
    isPending,
  } = useMutation({
    mutationFn: async () => {
      await checkPermissionPopupByType(PlatformPermissions.location);
      return getAddress();
    },
    // The parent may have chosen an address meanwhile.
    onSuccess: (found) => setAddress((now) => now ?? found),
    networkMode: 'always',
  });
  const isMissing = !passed;
  useEffect(() => {
    if (isMissing) locate();
  }, [isMissing, locate]);
  const onChosen = useResultEvent(setAddress);
  return {
    address,
    isLocating: !address && (isIdle || isPending),
    findAddress: () => navigation.navigate('FindYelu', { selectedAddress: address, onChosen }),
  };
}
