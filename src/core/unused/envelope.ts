// Encrypts whole requests, which nothing in this repository does. It stays because others know its names.
import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes } from '@noble/hashes/utils.js';
import { getRandomBytes } from 'expo-crypto';
import { fromBase64, toBase64, toBytes, toText } from '../cipher/fields';

/**
 * How a key is sent along with its data: as a pseudonym, which only the app and the bank can turn back into the key.
 */
export interface PseudonymScheme {
  generateRandomKey(): string;
  encodePseudonym(key: string): string;
  decodePseudonym(pseudonym: string): string;
}

interface Reply {
  status: number;
  data?: { payload?: string } | null;
  headers: Record<string, string | undefined>;
}

const OPENSSL_PREFIX = toBytes('Salted__');

/** Derives the cipher's key and initialization vector from a passphrase, as OpenSSL does. */
function cipherOf(passphrase: string, salt: Uint8Array) {
  const input = concatBytes(toBytes(passphrase), salt);
  const first = md5(input);
  const second = md5(concatBytes(first, input));
  const third = md5(concatBytes(second, input));
  return cbc(concatBytes(first, second), third);
}

/** Encrypts whole requests, each with its own key, and decrypts replies that are encrypted in the same way. */
export const envelopes = (scheme: PseudonymScheme) => ({
  encryptBody(body: unknown) {
    if (!body) return { encryptedBody: body, cipheredKey: null };
    const key = scheme.generateRandomKey();
    const salt = getRandomBytes(8);
    const ciphertext = cipherOf(key, salt).encrypt(toBytes(JSON.stringify(body)));
    const payload = toBase64(concatBytes(OPENSSL_PREFIX, salt, ciphertext));
    return { encryptedBody: { payload }, cipheredKey: scheme.encodePseudonym(key) };
  },

  /** Null when the reply can't be decrypted. */
  getDecryptedResponse({ status, data, headers }: Reply): unknown {
    if (status !== 200) return null;
    if (!data?.payload) return data ?? null;
    try {
      const key = scheme.decodePseudonym(headers.cipheredkey ?? '');
      const bytes = fromBase64(data.payload);
      const [salt, ciphertext] = [bytes.slice(8, 16), bytes.slice(16)];
      return JSON.parse(toText(cipherOf(key, salt).decrypt(ciphertext)));
    } catch {
      return null;
    }
  },
});
