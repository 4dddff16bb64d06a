import { createCipheriv, createDecipheriv, createHash } from 'node:crypto';
import { envelopes, type PseudonymScheme } from '../unused/envelope';
import { decryptString, encryptString } from './fields';

jest.mock('expo-crypto', () => ({
  getRandomBytes: (count: number) => new Uint8Array(require('node:crypto').randomBytes(count)),
}));

const { EXPO_PUBLIC_CIPHER_KEY: KEY = '', EXPO_PUBLIC_CIPHER_IV: IV = '' } = process.env;

test.each([
  ['', 24],
  ['ABCDE1234F', 24],
  ['sixteen letters!', 44],
  ['आधार', 24],
])('encrypts "%s" exactly as the bank does', (text, length) => {
  const bank = createCipheriv('aes-256-cbc', KEY, IV);
  const expected = bank.update(text, 'utf8', 'base64') + bank.final('base64');
  expect(encryptString(text)).toBe(expected);
  expect(expected).toHaveLength(length);
  expect(decryptString(expected)).toBe(text);
});

const mapping: PseudonymScheme = {
  generateRandomKey: () => 'secret',
  encodePseudonym: key => `~${key}`,
  decodePseudonym: pseudonym => pseudonym.slice(1),
};
const { encryptBody, getDecryptedResponse } = envelopes(mapping);
const headers = { cipheredkey: '~secret' };

test('an envelope opens with a key derived as in OpenSSL, and no two envelopes are alike', () => {
  const [one, other] = [encryptBody({ pan: 'ABCDE1234F' }), encryptBody({ pan: 'ABCDE1234F' })];
  expect(one).not.toEqual(other);
  expect(one.cipheredKey).toBe('~secret');
  const { payload } = one.encryptedBody as { payload: string };
  const bytes = Buffer.from(payload, 'base64');
  expect(bytes.subarray(0, 8).toString()).toBe('Salted__');
  const start = Buffer.concat([Buffer.from('secret'), bytes.subarray(8, 16)]);
  const digests = [Buffer.alloc(0)];
  for (let round = 0; round < 3; round += 1) {
    digests.push(
      createHash('md5')
        .update(Buffer.concat([digests[round], start]))
        .digest(),
    );
  }
  const bank = createDecipheriv('aes-256-cbc', Buffer.concat(digests.slice(1, 3)), digests[3]);
  expect(bank.update(bytes.subarray(16), undefined, 'utf8') + bank.final('utf8')).toBe(
    '{"pan":"ABCDE1234F"}',
  );
  expect(getDecryptedResponse({ status: 200, data: { payload }, headers })).toEqual({ pan: 'ABCDE1234F' });
});

test('a body of any size fits into an envelope', () => {
  const body = { document: 'x'.repeat(500_000) };
  const { encryptedBody } = encryptBody(body);
  expect(getDecryptedResponse({ status: 200, data: encryptedBody as object, headers })).toEqual(body);
});

test('a missing body isn’t encrypted, and a reply that can’t be decrypted is null', () => {
  expect(encryptBody(null)).toEqual({ encryptedBody: null, cipheredKey: null });
  expect(getDecryptedResponse({ status: 200, data: {}, headers })).toEqual({});
  expect(getDecryptedResponse({ status: 201, data: { payload: 'x' }, headers })).toBeNull();
  expect(getDecryptedResponse({ status: 200, data: { payload: 'damaged' }, headers })).toBeNull();
});
