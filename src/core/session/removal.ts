import { cacheService, localAuthKeys } from '../cache';
import { useStore } from '../store';
import { setSessionState } from './state';

const forget = (...keys: (keyof typeof localAuthKeys)[]) =>
  Promise.all(keys.map(key => cacheService.remove(localAuthKeys[key])));

/** Forgets that this phone signs in by biometrics; the MPIN stays. */
export async function RemoveBiometricData() {
  useStore.setState({ isBiometricsEnabled: false, biometricToken: null });
  await forget('isBiometricsEnabled', 'biometricToken', 'biometricSetup');
}

interface Removal {
  /** Also forget the biometrics and the MPIN of this phone. */
  resetBiometric?: boolean;
  /** Also forget whom the sign-in screen greets. */
  isFromOTP?: boolean;
}

/** Ends what this phone knows of the signed-in customer. The store is clean when this returns its promise. */
export async function RemoveUserData({ resetBiometric = true, isFromOTP = false }: Removal = {}) {
  setSessionState('guest');
  useStore.setState({
    user: null,
    DOB: null,
    accountNumber: '',
    preLoginId: null,
    pan: null,
    isMFflow: false,
    pinFromSetting: false,
    forgotMpin: false,
  });
  await Promise.all([
    resetBiometric && RemoveBiometricData(),
    resetBiometric && forget('mpinSetup'),
    forget('skip_intro_screen', 'has_loadedBefore', 'token', 'refreshToken'),
    isFromOTP && forget('shortName', 'gender'),
  ]);
}

/** Takes back a sign-in that wasn't finished; the phone keeps its MPIN. */
export async function withdrawSignIn() {
  setSessionState('guest');
  useStore.getState().setUser(null);
  await forget('token', 'refreshToken');
}
