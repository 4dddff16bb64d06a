const SETTING = 'EXPO_PUBLIC_AGGREGATOR_URL';

afterEach(() => delete process.env[SETTING]);

test.each([
  ['at its own URL', 'https://consent.pellar.example', 'wss://consent.pellar.example/consentapi'],
  ['at the bank’s URL, as in the sandbox', undefined, 'ws://localhost:4010/consentapi'],
])('the aggregator is %s', (_, address, socket) => {
  if (address) process.env[SETTING] = address;
  jest.isolateModules(() => {
    const { consentUrl } = jest.requireActual<typeof import('./config')>('./config');
    expect(consentUrl('ws')).toBe(socket);
  });
});
