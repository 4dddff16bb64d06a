import { cbc } from '@noble/ciphers/aes.js';

export const toBase64 = (bytes: Uint8Array) =>
  btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));
export const fromBase64 = (text: string) => Uint8Array.from(atob(text), letter => letter.charCodeAt(0));

export const toBytes = (text: string) => new TextEncoder().encode(text);
export const toText = (bytes: Uint8Array) => new TextDecoder('utf-8', { fatal: true }).decode(bytes);

/** Both settings are used as plain characters, even if they look like numbers. */
const cipher = () =>
  cbc(toBytes(process.env.EXPO_PUBLIC_CIPHER_KEY ?? ''), toBytes(process.env.EXPO_PUBLIC_CIPHER_IV ?? ''));

/** Encrypts a text, for the fields that the bank doesn't accept in plain text. */
export const encryptString = (text: string) => toBase64(cipher().encrypt(toBytes(text)));

export const decryptString = (text: string) => toText(cipher().decrypt(fromBase64(text)));
