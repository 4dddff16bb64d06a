import { AuthenticationType, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

/** The kind of sensor, when there is one fit to guard a secret and its owner has taught it a finger or a face. */
export async function findSensor(): Promise<'TouchID' | 'FaceID' | 'Biometrics' | undefined> {
  if (!SecureStore.canUseBiometricAuthentication()) return undefined;
  if (Platform.OS === 'android') return 'Biometrics';
  const types = await supportedAuthenticationTypesAsync();
  return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
}

const KEY = 'biometricKey';

const guarded = {
  keychainService: 'biometrics',
  keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  requireAuthentication: true,
};

/**
 * A secret that the phone gives out to its owner's finger or face alone. Whoever knows the passcode can teach the
 * phone another one; that destroys the secret. Both calls fail when the phone's prompt isn't passed.
 */
export const guardedSecret = {
  async keep(secret: string, authenticationPrompt: string) {
    await SecureStore.deleteItemAsync(KEY, guarded);
    await SecureStore.setItemAsync(KEY, secret, { ...guarded, authenticationPrompt });
  },

  /** Null when it is lost. */
  reveal: (authenticationPrompt: string) =>
    SecureStore.getItemAsync(KEY, { ...guarded, authenticationPrompt }),
};
