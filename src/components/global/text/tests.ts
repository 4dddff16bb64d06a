/** A text that is more than white space. */
export const notEmptyString = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '';

export const isStringEmpty = (text?: string | null) => !notEmptyString(text);

export function isPassedValueIsNumber(value: unknown): boolean {
  return typeof value === 'number' || (typeof value === 'string' && /^\d+$/.test(value));
}

const UNAUTHORISED = ['[Error: UnAuthorized 401]', 'Error: UnAuthorized 401'];

/** Whether a query failed because the session has ended. Screens don't show such failures. */
export function isUnauthorizedError({ error }: { error?: unknown }): boolean {
  return UNAUTHORISED.includes(String(error)) || (error as { status?: number } | undefined)?.status === 401;
}
