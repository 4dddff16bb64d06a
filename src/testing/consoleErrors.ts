import { format } from 'node:util';

const errors: string[] = [];

/** This warning is about the test, not about the app. */
const isOfTest = (text: string) => text.includes('not wrapped in act(');

console.error = (...parts: unknown[]) => {
  const text = format(...parts);
  if (!isOfTest(text)) errors.push(text);
};

// If a test causes an error on purpose, it has to mock the console:
// `jest.spyOn(console, 'error').mockImplementation()`.
afterEach(() => expect(errors.splice(0)).toEqual([]));

// React Navigation warns about functions in parameters, because they can't be stored. The app doesn't store them. It also
// warns about the fixed name `dashboard_pre_login`, which a route shares with its first screen.
const IGNORED_WARNING = /^(Non-serializable values|Found screens with the same name)/;
const { warn } = console;
console.warn = (...parts: unknown[]) => {
  if (!IGNORED_WARNING.test(String(parts[0]))) warn(...parts);
};
