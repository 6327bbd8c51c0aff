import { AppState } from 'react-native';

import { useGuardedPress } from '@/components/pressing/useGuardedPress';

/** The next time that the application comes to the front. */
const comesBack = () =>
  new Promise<void>((resolve) => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      listener.remove();
      resolve();
    });
  });

/**
 * For a sign-in that another application asks for: whoever comes back from there by hand never gets an answer, and may
 * press again.
 */
export const useProviderPress = (signIn: () => Promise<unknown>) =>
  useGuardedPress(() => Promise.race([signIn(), comesBack()]));
