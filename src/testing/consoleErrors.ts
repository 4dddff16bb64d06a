import { format } from 'node:util';

const errors: string[] = [];

/** A test that lets the app go on by itself isn't the app's fault. */
const isOfTest = (text: string) => text.includes('not wrapped in act(');

console.error = (...parts: unknown[]) => {
  const text = format(...parts);
  if (!isOfTest(text)) errors.push(text);
};

// A test that provokes an error takes the console's place: `jest.spyOn(console, 'error').mockImplementation()`.
afterEach(() => expect(errors.splice(0)).toEqual([]));

// Some screens are handed functions; nothing stores the navigation state, so its complaint about them tells nothing.
const { warn } = console;
console.warn = (...parts: unknown[]) => {
  if (!String(parts[0]).startsWith('Non-serializable values')) warn(...parts);
};
