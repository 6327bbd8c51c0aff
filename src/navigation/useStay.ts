import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useBack } from '@/platform/back';

import { useNavigation } from './navigation';

/** While the screen `stays`, going back only calls the function. Links and push messages lead on as always. */
export function useStay(stays: boolean, onBack: () => void) {
  const navigation = useNavigation();
  useBack(() => {
    onBack();
    return true;
  }, useIsFocused() && stays);
  useEffect(() => {
    if (!stays) return;
    navigation.setOptions({ gestureEnabled: false }); // an iPhone's swipe back asks nobody; so it is a mere touch
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [stays, navigation]);
}
