const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';

/** Decodes UTF-8 text from Base64. Throws if the input is invalid. */
export function decodeBase64(text: string): string {
  let bits = 0;
  let count = 0;
  let bytes = '';
  const [digits] = text.split('=');
  // A single character at the end is no whole byte. Some encoders append a line break.
  const complete = digits.length % 4 === 1 ? digits.slice(0, -1) : digits;
  for (const digit of complete) {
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
