import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes } from '@noble/hashes/utils.js';
import { getRandomBytes } from 'expo-crypto';
import { fromBase64, toBase64, toBytes, toText } from './fields';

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

const MARK = toBytes('Salted__');

/** Derives the cipher's key and initialization vector from a passphrase, as OpenSSL does. */
function cipherOf(passphrase: string, salt: Uint8Array) {
  const start = concatBytes(toBytes(passphrase), salt);
  const first = md5(start);
  const second = md5(concatBytes(first, start));
  const third = md5(concatBytes(second, start));
  return cbc(concatBytes(first, second), third);
}

/** Encrypts whole requests, each with its own key, and decrypts replies that are encrypted in the same way. */
export const envelopes = (mapping: PseudonymScheme) => ({
  encryptBody(body: unknown) {
    if (!body) return { encryptedBody: body, cipheredKey: null };
    const key = mapping.generateRandomKey();
    const salt = getRandomBytes(8);
    const locked = cipherOf(key, salt).encrypt(toBytes(JSON.stringify(body)));
    const payload = toBase64(concatBytes(MARK, salt, locked));
    return { encryptedBody: { payload }, cipheredKey: mapping.encodePseudonym(key) };
  },

  /** Null when the reply can't be decrypted. */
  getDecryptedResponse({ status, data, headers }: Reply): unknown {
    if (status !== 200) return null;
    if (!data?.payload) return data ?? null;
    try {
      const key = mapping.decodePseudonym(headers.cipheredkey ?? '');
      const bytes = fromBase64(data.payload);
      const [salt, locked] = [bytes.slice(8, 16), bytes.slice(16)];
      return JSON.parse(toText(cipherOf(key, salt).decrypt(locked)));
    } catch {
      return null;
    }
  },
});
