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
