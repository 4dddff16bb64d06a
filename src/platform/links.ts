import { Linking } from 'react-native';

/** The deep link that started the app. */
export const readInitialLink = () => Linking.getInitialURL();

/** Listens for deep links that are opened while the app runs. */
export function onLink(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
