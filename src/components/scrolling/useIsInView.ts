import { startTransition, useEffect, useState } from 'react';

import { useNavigation } from '@/navigation/navigation';

/** Like `useIsFocused`, but it renders a moment later, so that the screen that is opening comes first. */
export function useIsInView() {
  const navigation = useNavigation();
  const [inView, setInView] = useState(() => navigation.isFocused());
  useEffect(() => {
    const update = () => startTransition(() => setInView(navigation.isFocused()));
    update();
    const removers = [navigation.addListener('focus', update), navigation.addListener('blur', update)];
    return () => removers.forEach((remove) => remove());
  }, [navigation]);
  return inView;
}
