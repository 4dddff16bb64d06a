import { decode } from 'html-entities';

const CLOSED_REFERENCE = /&(?:#\d+|#x[\da-f]+|\w+);/gi;

function decodeText(text: string): string {
  if (!text.includes('&')) return text;
  const angled = text.replaceAll('&amp;lt;', '<').replaceAll('&amp;gt;', '>');
  // In an address "&currency=" is a parameter, not the sign for money.
  const decoded = /^https?:\/\//.test(angled)
    ? angled.replace(CLOSED_REFERENCE, reference => decode(reference))
    : decode(angled, { scope: 'body' });
  return decoded.replaceAll('&plus;', '+').replaceAll('&lpar;', '(').replaceAll('&rpar;', ')');
}

/** The same value with the HTML character references in all its texts decoded, names of members included. */
export function decodeStr<T>(value: T): T {
  if (typeof value === 'string') return decodeText(value) as T;
  if (Array.isArray(value)) return value.map(decodeStr) as T;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, part]) => [decodeText(name), decodeStr(part)]),
  ) as T;
}
