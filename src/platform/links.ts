import { Linking } from 'react-native';

/** The address that started the application. */
export const getInitialLink = () => Linking.getInitialURL();

/** Reports the links that the system passes to the running application. */
export function watchLinks(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
