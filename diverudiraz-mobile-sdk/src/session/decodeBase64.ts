const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** Decodes UTF-8 text from Base64. Throws if the input is invalid. */
export function decodeBase64(text: string): string {
  let bits = 0;
  let count = 0;
  let bytes = '';
  for (const digit of text.split('=')[0]) {
    const value = ALPHABET.indexOf(digit);
    if (value < 0) throw new Error('This is not Base64');
    bits = ((bits << 6) | value) & 0xffff;
    count += 6;
    if (count < 8) continue;
    count -= 8;
    bytes += `%${((bits >> count) & 0xff).toString(16).padStart(2, '0')}`;
  }
  return decodeURIComponent(bytes);
}
