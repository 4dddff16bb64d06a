import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { Platform } from 'react-native';

/** The kind of sensor, when there is one and its owner has taught it a finger or a face. */
export async function findSensor(): Promise<'TouchID' | 'FaceID' | 'Biometrics' | undefined> {
  if (!(await hasHardwareAsync()) || !(await isEnrolledAsync())) return undefined;
  if (Platform.OS === 'android') return 'Biometrics';
  const types = await supportedAuthenticationTypesAsync();
  return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
}

/** The phone's own prompt. Its PIN doesn't do: whoever knows that is not always the customer. */
export async function confirmOwner(promptMessage: string): Promise<boolean> {
  const { success } = await authenticateAsync({
    promptMessage,
    disableDeviceFallback: true,
    biometricsSecurityLevel: 'strong',
  });
  return success;
}
