const SECRETS = new Set(
  ['token', 'authToken', 'refreshToken', 'tokenData', 'ssoAuthCode', 'otp', 'pan', 'panNo', 'sid'].map(name =>
    name.toLowerCase(),
  ),
);

/**
 * Redacts a value for the log, which leaves the phone. Returns a copy without secrets at any depth, including those in
 * JSON strings.
 */
export function redactSecrets(value: unknown): unknown {
  if (typeof value === 'string') return /^\s*[[{]/.test(value) ? redactJson(value) : value;
  if (Array.isArray(value)) return value.map(redactSecrets);
  if (value instanceof Error) return { name: value.name, message: redactSecrets(value.message) };
  if (typeof value !== 'object' || value === null) return value;
  const allowed = Object.entries(value).filter(([name]) => !SECRETS.has(name.toLowerCase()));
  return Object.fromEntries(allowed.map(([name, part]) => [name, redactSecrets(part)]));
}

function redactJson(text: string): string {
  try {
    return JSON.stringify(redactSecrets(JSON.parse(text)));
  } catch {
    // Truncated JSON can't be searched for secrets.
    return '…';
  }
}
