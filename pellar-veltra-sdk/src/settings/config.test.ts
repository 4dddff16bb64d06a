const SETTING = 'EXPO_PUBLIC_AGGREGATOR_URL';

afterEach(() => delete process.env[SETTING]);

test.each([
  ['at an address of its own', 'https://consent.pellar.example', 'wss://consent.pellar.example/consentapi'],
  ['with the bank, as the sandbox has it', undefined, 'ws://localhost:4010/consentapi'],
])('the aggregator is %s', (_, address, socket) => {
  if (address) process.env[SETTING] = address;
  jest.isolateModules(() => {
    const { consentAddress } = jest.requireActual<typeof import('./config')>('./config');
    expect(consentAddress('ws')).toBe(socket);
  });
});
