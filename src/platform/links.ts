import { Linking } from 'react-native';

/** The address that started the application. */
export const getInitialLink = () => Linking.getInitialURL();

/** Addresses that the system hands over while the application runs. */
export function watchLinks(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
