import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { checkPermissionPopupByType, PlatformPermissions } from '@/components/overlays/permissions';
import { useNavigation } from '@/navigation/navigation';

/** Asks for the phone's position each time the tab comes into view; without it the tab leads to the home tab. */
export function useMapAccess(onShown: () => void) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isReady, setIsReady] = useState(false);

  const enter = useEffectEvent(() => {
    onShown();
    checkPermissionPopupByType(PlatformPermissions.location).then(
      () => setIsReady(true),
      () => navigation.isFocused() && navigation.navigate('Home'),
    );
  });
  useEffect(() => {
    if (isFocused) enter();
  }, [isFocused]);
  return isReady;
}
