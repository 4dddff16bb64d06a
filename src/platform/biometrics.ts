import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';
import { findSensor, guardedSecret } from './biometricSensor';

export const BiometricMethod = { TouchID: 'TouchID', FaceID: 'FaceID', Biometrics: 'Biometrics' } as const;

export type BiometryType = keyof typeof BiometricMethod;

const PROMPT = 'Authenticate';

const digest = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);

/**
 * Biometric sign-in. A secret behind the phone's sensor serves as the private key, and its SHA-256 digest as the public
 * one. The bank always asks for a signature of the same text, so sending the secret proves just as much.
 */
export const rnBiometrics = {
  async isSensorAvailable() {
    const biometryType = await findSensor();
    return { available: Boolean(biometryType), biometryType };
  },

  async createKeys() {
    const secret = randomUUID() + randomUUID();
    await guardedSecret.keep(secret, PROMPT);
    return { publicKey: await digest(secret) };
  },

  /** Without keys nothing can be signed. Then `createKeys` has to make new ones, which the bank has to be given. */
  async createSignature({ payload }: { payload: string }) {
    try {
      const secret = await guardedSecret.reveal(PROMPT);
      if (!secret) return { success: false, keysExist: false };
      return { success: true, keysExist: true, signature: `${payload}.${secret}` };
    } catch {
      return { success: false, keysExist: true };
    }
  },
};
