import { Navigation } from '../navigation/Navigation';
import { useAppContext } from '../state/AppContext';
import { exitSdk } from './exitSdk';

/** Returns a function that closes the package. */
export function useExitSdk() {
  const { consentApproved, user } = useAppContext();
  return () => {
    Navigation.back();
    exitSdk(consentApproved, user);
  };
}
