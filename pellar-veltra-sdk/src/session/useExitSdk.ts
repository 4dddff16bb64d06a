import { Navigation } from '../navigation/Navigation';
import { useAppContext } from '../state/AppContext';
import { exitSdk } from './exitSdk';

/**
 * Returns a function that closes the package. When it unmounts, `SocketWrapper` ends the session once more: Android's
 * Back doesn't come this way.
 */
export function useExitSdk() {
  const { consentApproved, user } = useAppContext();
  return () => {
    Navigation.back();
    exitSdk(consentApproved, user);
  };
}
