import { startTransition, useEffect, useState } from 'react';

import { useNavigation } from '@/navigation/navigation';

/** Whether the screen around it is shown, for what may know a moment later: the screen that opens comes first. */
export function useIsInView() {
  const navigation = useNavigation();
  const [inView, setInView] = useState(() => navigation.isFocused());
  useEffect(() => {
    const look = () => startTransition(() => setInView(navigation.isFocused()));
    look();
    const ends = [navigation.addListener('focus', look), navigation.addListener('blur', look)];
    return () => ends.forEach((end) => end());
  }, [navigation]);
  return inView;
}
