import { AxiosError, AxiosHeaders } from 'axios';
import { PRM_ERROR_CODE } from '#/core/constants';
import { appEvents } from '#/core/events';
import { Api } from '#/core/http/Api';
import { registerHttpCallbacks } from '#/core/http/callbacks';
import { handleUnauthorised } from '#/core/session/tokenRefresh';
import { useStore } from '#/core/store';
import { secureStore } from '#/platform/secureStore';
import { prefetchDevice, registerDevice } from './registerDevice';

jest.mock('#/platform/network', () => ({ isConnected: async () => true }));
jest.mock('#/core/toasts', () => ({ showErrorToast: jest.fn() }));
registerHttpCallbacks({ unauthorised: handleUnauthorised });

test('a known phone isn’t registered again if the first look-up fails, and keeps its biometrics', async () => {
  const methods: (string | undefined)[] = [];
  Api.defaults.adapter = async config => {
    methods.push(config.method);
    if (methods.length === 1) throw new AxiosError('Network Error', 'ERR_NETWORK', config);
    const data = { id: 7, uniqueId: 'phone', biometricSetup: true };
    return { data, status: 200, statusText: '', headers: new AxiosHeaders(), config };
  };
  useStore.setState({ isBiometricsEnabled: true });
  prefetchDevice();
  expect(await registerDevice(() => Promise.reject())).toBe(false);
  expect(methods).toEqual(['get', 'get']);
  expect(useStore.getState().isBiometricsEnabled).toBe(true);
});

test('the start doesn’t wait until a slow keychain has stored the bank’s record', async () => {
  Api.defaults.adapter = async config => {
    const data = { id: 7, uniqueId: 'phone' };
    return { data, status: 200, statusText: '', headers: new AxiosHeaders(), config };
  };
  let isStored = false;
  const write = jest.spyOn(secureStore, 'set').mockImplementation(async () => {
    await new Promise(resolve => setTimeout(resolve, 50));
    isStored = true;
    return true;
  });
  await registerDevice(() => Promise.reject());
  write.mockRestore();
  expect(isStored).toBe(false);
});

test('a new phone counts as new even if the answer to its registration is lost', async () => {
  let isRegistered = false;
  Api.defaults.adapter = async config => {
    if (config.method === 'post') {
      isRegistered = true;
      throw new AxiosError('timeout', 'ECONNABORTED', config);
    }
    const data = isRegistered ? { id: 8, uniqueId: 'phone' } : null;
    return { data, status: 200, statusText: '', headers: new AxiosHeaders(), config };
  };
  expect(await registerDevice(() => Promise.reject())).toBe(true);
  // The bank doesn't know the keys of an earlier installation.
  expect(useStore.getState().isBiometricsEnabled).toBe(false);
});

/** Makes the bank refuse to look up phones, but register them. Returns the methods of the calls. */
function refuseLookUps(status: number, error: unknown) {
  const methods: (string | undefined)[] = [];
  Api.defaults.adapter = async config => {
    methods.push(config.method);
    const reply = { status: 200, statusText: '', headers: new AxiosHeaders(), config };
    if (config.method === 'post') return { ...reply, data: { id: 'D-8', uniqueId: 'phone' } };
    const refusal = { ...reply, data: { error }, status };
    if (config.validateStatus?.(status)) return refusal;
    throw new AxiosError('No', undefined, config, null, refusal);
  };
  return methods;
}

test.each([
  [400, 'Bad Request'],
  [401, 'Unauthorized'],
  [404, { message: 'Device not found' }],
  [412, { message: 'Device not found', statusCode: 412 }],
])('a %d that says %j means that the bank doesn’t know the phone', async (status, error) => {
  refuseLookUps(status, error);
  expect(await registerDevice(() => Promise.reject(new Error('No phone was registered')))).toBe(true);
  expect(useStore.getState().deviceInfo?.id).toBe('D-8');
});

test('shows the notice and registers nothing when the bank has stopped the start', async () => {
  const message = { title: 'Stopped', description: 'Write to us' };
  registerHttpCallbacks({ prmMessage: async () => message });
  const listener = jest.fn();
  appEvents.on('prm_error_event', listener);
  const methods = refuseLookUps(400, { message: 'No.', extra: { systemcode: PRM_ERROR_CODE } });
  await expect(registerDevice(() => Promise.reject(new Error('asked')))).rejects.toThrow('asked');
  expect(listener).toHaveBeenCalledWith(message);
  expect(methods).not.toContain('post');
});

test.each([
  ['knows the phone', { id: 7, uniqueId: 'phone' }, false],
  ['doesn’t know it', null, true],
  ['reports by a status that it doesn’t know it', { status: '400' }, true],
])('the app starts with a bank that takes 20 seconds and %s', async (_, found, isNew) => {
  Api.defaults.adapter = async config => {
    if ((config.timeout ?? 0) < 20_000) throw new AxiosError('timeout', 'ECONNABORTED', config);
    const data = config.method === 'post' ? { id: 8, uniqueId: 'phone' } : found;
    return { data, status: 200, statusText: '', headers: new AxiosHeaders(), config };
  };
  const askToRetry = jest.fn(() => Promise.reject(new Error('The customer had to ask')));
  expect(await registerDevice(askToRetry)).toBe(isNew);
});
