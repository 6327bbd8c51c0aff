import { AppState } from 'react-native';

import { useGuardedPress } from '@/components/pressing/useGuardedPress';

/** Resolves when the application next comes to the foreground. */
const nextForeground = () =>
  new Promise<void>((resolve) => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      listener.remove();
      resolve();
    });
  });

/**
 * For a button that signs in through another application. If the parent comes back from there by hand, no result ever
 * arrives; the button then accepts another press.
 */
export const useProviderPress = (signIn: () => Promise<unknown>) =>
  useGuardedPress(() => Promise.race([signIn(), nextForeground()]));
