import { cacheService, localAuthKeys } from '../cache';
import { customerFields, signInProgress, useStore } from '../store';
import { sessionState, setSessionState } from './state';
import { deleteTokens } from './tokens';

const forget = (...keys: (keyof typeof localAuthKeys)[]) =>
  Promise.all(keys.map(key => cacheService.remove(localAuthKeys[key])));

/** Switches off biometric sign-in on this phone. The MPIN stays. */
export async function RemoveBiometricData() {
  useStore.setState({ isBiometricsEnabled: false, biometricToken: null });
  await forget('isBiometricsEnabled', 'biometricToken', 'biometricSetup');
}

interface Removal {
  /** Also forget the biometrics and the MPIN of this phone. */
  resetBiometric?: boolean;
  /** Also forget whom the sign-in screen greets, and that they declined biometrics. */
  isFromOTP?: boolean;
}

const leavings = new Set<() => void>();

/** Registers a clean-up for a customer's data outside the store. It runs whenever a customer leaves. */
export function onSignOut(forgetThem: () => void) {
  leavings.add(forgetThem);
}

/**
 * Clears the store of the customer. What they had begun as a guest is cleared too, if they were signed in. If not, they
 * may still be about to sign in.
 */
export function clearCustomerData() {
  const wasIn = sessionState() !== 'guest';
  setSessionState('guest');
  useStore.setState({ ...customerFields, ...(wasIn && signInProgress) });
  for (const forgetThem of leavings) forgetThem();
}

/** Removes what this phone knows of the signed-in customer. The store is already clear when this returns its promise. */
export async function RemoveUserData({ resetBiometric = true, isFromOTP = false }: Removal = {}) {
  clearCustomerData();
  const { preLoginId, DOB, accountNumber, pan, isMFflow, pinFromSetting, forgotMpin } = signInProgress;
  useStore.setState({ preLoginId, DOB, accountNumber, pan, isMFflow, pinFromSetting, forgotMpin });
  await Promise.all([
    resetBiometric && RemoveBiometricData(),
    resetBiometric && forget('mpinSetup'),
    deleteTokens(),
    forget('skip_intro_screen', 'has_loadedBefore'),
    isFromOTP && forget('shortName', 'gender', 'isBiometricDenied'),
  ]);
}

/** Undoes a sign-in that wasn't completed. The phone keeps its MPIN. */
export async function cancelSignIn() {
  clearCustomerData();
  await deleteTokens();
}
