import { useGuardedPress } from '@/components/pressing/useGuardedPress';
import { useNavigation } from '@/navigation/navigation';

import { useCheckHasPremium } from './TubePrimeumPopup';
import type { Videos } from './useSelection';

/** Opens the player with these videos, unless one of them is for members of a higher grade. */
export function usePlay() {
  const navigation = useNavigation();
  const checkHasPremium = useCheckHasPremium();
  return useGuardedPress(async (videos: Videos) => {
    const refused = await checkHasPremium(videos);
    // The parent may have left the screen during the check.
    if (!refused && navigation.isFocused()) navigation.navigate('TubePlayer', { list: [...videos] });
  });
}
