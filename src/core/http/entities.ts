import { decode } from 'html-entities';

const CLOSED_REFERENCE = /&(?:#\d+|#x[\da-f]+|\w+);/gi;

function decodeText(text: string): string {
  if (!text.includes('&')) return text;
  const withBrackets = text.replaceAll('&amp;lt;', '<').replaceAll('&amp;gt;', '>');
  // In a URL, "&currency=" is a parameter, not the currency sign.
  const decoded = /^https?:\/\//.test(withBrackets)
    ? withBrackets.replace(CLOSED_REFERENCE, reference => decode(reference))
    : decode(withBrackets, { scope: 'body' });
  return decoded.replaceAll('&plus;', '+').replaceAll('&lpar;', '(').replaceAll('&rpar;', ')');
}

/** Decodes the HTML character references in all texts of a value, including the names of its fields. */
export function decodeStr<T>(value: T): T {
  if (typeof value === 'string') return decodeText(value) as T;
  if (Array.isArray(value)) return value.map(decodeStr) as T;
  if (typeof value !== 'object' || value === null) return value;
  // A loop, since replies may have thousands of records: on phones, `Object.entries` takes twice as long.
  const decoded: Record<string, unknown> = {};
  for (const name of Object.keys(value)) decoded[decodeText(name)] = decodeStr(value[name as keyof T]);
  return decoded as T;
}
