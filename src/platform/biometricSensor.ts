import { AuthenticationType, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

/** The kind of sensor. Undefined when the phone has none that is secure enough, or none that is set up. */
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
 * A secret that the phone gives out only after a finger or face scan. It is destroyed when another finger or face is
 * added: whoever knows the phone's passcode could do that. Both calls fail when the scan does.
 */
export const guardedSecret = {
  async keep(secret: string, authenticationPrompt: string) {
    await SecureStore.deleteItemAsync(KEY, guarded);
    await SecureStore.setItemAsync(KEY, secret, { ...guarded, authenticationPrompt });
  },

  /** Null when the secret is lost. */
  reveal: (authenticationPrompt: string) =>
    SecureStore.getItemAsync(KEY, { ...guarded, authenticationPrompt }),
};
