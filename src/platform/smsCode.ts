import { addDeviceSwitches } from './plenviaDevice';

const handlers = new Set<(text: string) => void>();
addDeviceSwitches({
  sms: (text: string) => {
    for (const handle of handlers) handle(text);
  },
});

/**
 * Hears the messages that bring a code. In the browser a page plays them; a phone offers the code above the keyboard by
 * itself, and needs no reader.
 */
export function onSms(handle: (text: string) => void) {
  handlers.add(handle);
  return () => void handlers.delete(handle);
}

/** The first six digits in a row that a message holds. */
export const codeIn = (text: string) => /\d{6}/.exec(text)?.[0];
