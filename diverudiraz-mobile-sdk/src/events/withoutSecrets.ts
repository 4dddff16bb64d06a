const SECRETS = new Set(
  ['token', 'authToken', 'refreshToken', 'tokenData', 'ssoAuthCode', 'otp', 'pan', 'panNo', 'sid'].map(name =>
    name.toLowerCase(),
  ),
);

/**
 * Redacts a value for the log, which leaves the phone: gives a copy without secrets, however deep they lie, also in
 * JSON texts.
 */
export function withoutSecrets(value: unknown): unknown {
  if (typeof value === 'string') return /^\s*[[{]/.test(value) ? inText(value) : value;
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (value instanceof Error) return { name: value.name, message: withoutSecrets(value.message) };
  if (typeof value !== 'object' || value === null) return value;
  const open = Object.entries(value).filter(([name]) => !SECRETS.has(name.toLowerCase()));
  return Object.fromEntries(open.map(([name, part]) => [name, withoutSecrets(part)]));
}

function inText(text: string): string {
  try {
    return JSON.stringify(withoutSecrets(JSON.parse(text)));
  } catch {
    // Half a record can't be searched.
    return '…';
  }
}
