import { useGuardedPress } from '@/components/useGuardedPress';
import { useNavigation } from '@/navigation/navigation';

import { useCheckHasPremium } from './TubePrimeumPopup';
import type { Videos } from './useSelection';

/** Opens the player with these videos, unless one of them is for members of a higher grade. */
export function usePlay() {
  const navigation = useNavigation();
  const checkHasPremium = useCheckHasPremium();
  return useGuardedPress(async (videos: Videos) => {
    if (!(await checkHasPremium(videos))) navigation.navigate('TubePlayer', { list: [...videos] });
  });
}
