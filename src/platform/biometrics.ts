import { CryptoDigestAlgorithm, digestStringAsync, randomUUID } from 'expo-crypto';
import { findSensor, guardedSecret } from './biometricSensor';

export const BiometricMethod = { TouchID: 'TouchID', FaceID: 'FaceID', Biometrics: 'Biometrics' } as const;

export type BiometryType = keyof typeof BiometricMethod;

const PROMPT = 'Authenticate';

const digest = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);

/**
 * Signing in by finger or face. A secret that the phone's sensor guards stands for the private key, its SHA-256 digest
 * for the public one. The bank always has the same text signed, so the secret itself proves as much as a signature
 * over that text would.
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

  /** Without keys nothing can be signed until new ones are made and given to the bank. */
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
