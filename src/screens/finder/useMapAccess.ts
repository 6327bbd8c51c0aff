import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { checkPermissionPopupByType, PlatformPermissions } from '@/components/overlays/permissions';
import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { useNavigation } from '@/navigation/navigation';

/**
 * Asks for the location permission each time the map tab comes into view, unless the last question is still open. A
 * refusal leads to the home tab. Returns whether the position may be read.
 */
export function useMapAccess(onShown: () => void) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isAllowed, setIsAllowed] = useState(false);

  const ask = useGuardedPress(
    () =>
      checkPermissionPopupByType(PlatformPermissions.location).then(
        () => setIsAllowed(true),
        () => navigation.isFocused() && navigation.navigate('Home'),
      ),
    0,
  );
  const enter = useEffectEvent(() => {
    onShown();
    ask();
  });
  useEffect(() => {
    if (isFocused) enter();
  }, [isFocused]);
  return isAllowed;
}
