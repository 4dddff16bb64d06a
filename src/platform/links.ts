import { Linking } from 'react-native';

/** The link that started the app. */
export const readInitialLink = () => Linking.getInitialURL();

/** Hears of every link that is opened while the app runs. */
export function onLink(listener: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
