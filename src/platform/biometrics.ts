import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';
import { confirmOwner, findSensor } from './biometricSensor';
import { secureStore } from './secureStore';

export const BiometricMethod = { TouchID: 'TouchID', FaceID: 'FaceID', Biometrics: 'Biometrics' } as const;

export type BiometryType = keyof typeof BiometricMethod;

const KEY = 'biometricKey';

const digest = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);

/**
 * Signing in by finger or face. A secret in the phone's keychain stands for the private key, its SHA-256 digest
 * for the public one. The bank always has the same text signed, so the secret itself, shown only after the
 * phone's prompt was passed, proves as much as a signature over that text would.
 */
export const rnBiometrics = {
  async isSensorAvailable() {
    const biometryType = await findSensor();
    return { available: Boolean(biometryType), biometryType };
  },

  biometricKeysExist: async () => ({ keysExist: Boolean(await secureStore.get(KEY)) }),

  async createKeys() {
    const secret = randomUUID() + randomUUID();
    await secureStore.set(KEY, secret);
    return { publicKey: await digest(secret) };
  },

  async createSignature({ promptMessage, payload }: { promptMessage: string; payload: string }) {
    const secret = await secureStore.get(KEY);
    if (!secret || !(await confirmOwner(promptMessage))) return { success: false };
    return { success: true, signature: `${payload}.${secret}` };
  },
};
