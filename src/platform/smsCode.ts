import { addDeviceSwitches } from './plenviaDevice';

const handlers = new Set<(text: string) => void>();
addDeviceSwitches({
  sms: (text: string) => {
    for (const handle of handlers) handle(text);
  },
});

/**
 * Listens for text messages with a code (OTP). Only the browser's imitated phone has them. Real phones offer the code
 * above the keyboard, and the app needn't read it.
 */
export function onSms(handle: (text: string) => void) {
  handlers.add(handle);
  return () => void handlers.delete(handle);
}

/** The first six digits in a row in a message. */
export const findCode = (text: string) => /\d{6}/.exec(text)?.[0];
