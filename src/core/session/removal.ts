import { cacheService, localAuthKeys } from '../cache';
import { customerFields, signInFields, useStore } from '../store';
import { hasAccount } from '../user/account';
import { sessionState, setSessionState } from './state';
import { deleteTokens } from './tokens';

const removeFromCache = (...keys: (keyof typeof localAuthKeys)[]) =>
  Promise.all(keys.map(key => cacheService.remove(localAuthKeys[key])));

/** Switches off biometric sign-in on this phone. The MPIN stays. */
export async function RemoveBiometricData() {
  useStore.setState({ isBiometricsEnabled: false, biometricToken: null });
  await removeFromCache('isBiometricsEnabled', 'biometricToken', 'biometricSetup');
}

interface Removal {
  /** Also forget the biometrics and the MPIN of this phone. */
  resetBiometric?: boolean;
  /** Also forget whom the sign-in screen greets by name, and that they declined biometrics. */
  isFromOTP?: boolean;
}

const signOutHandlers = new Set<() => void>();

/** Registers a clean-up for a customer's data outside the store. It runs whenever a customer signs out. */
export function onSignOut(cleanUp: () => void) {
  signOutHandlers.add(cleanUp);
}

/**
 * Removes the customer's data from the store. If they were signed in, what they had begun as a guest is removed too.
 * Otherwise it stays, since they may still be about to sign in. Without an account, that includes their risk profile.
 */
export function clearCustomerData() {
  const wasSignedIn = sessionState() !== 'guest';
  const { user, savedRiskProfile } = useStore.getState();
  setSessionState('guest');
  useStore.setState({
    ...customerFields,
    ...(wasSignedIn ? signInFields : !hasAccount(user) && { savedRiskProfile }),
  });
  for (const cleanUp of signOutHandlers) cleanUp();
}

/**
 * Removes everything that this phone has stored about the signed-in customer. The in-memory store is cleared at once.
 */
export async function RemoveUserData({ resetBiometric = true, isFromOTP = false }: Removal = {}) {
  clearCustomerData();
  const { DOB, accountNumber, pan, isMFflow, pinFromSetting, forgotMpin } = useStore.getInitialState();
  useStore.setState({ DOB, accountNumber, pan, isMFflow, pinFromSetting, forgotMpin });
  await Promise.all([
    resetBiometric && RemoveBiometricData(),
    resetBiometric && removeFromCache('mpinSetup'),
    deleteTokens(),
    removeFromCache('skip_intro_screen', 'has_loadedBefore'),
    isFromOTP && removeFromCache('user_name', 'shortName', 'gender', 'isBiometricDenied'),
  ]);
}

/** Undoes a sign-in that wasn't completed. The phone keeps its MPIN. */
export async function cancelSignIn() {
  clearCustomerData();
  await deleteTokens();
}
