import { cacheService, localAuthKeys } from '#/core/cache';
import { clearCustomerData } from '#/core/session/removal';
import { useStore } from '#/core/store';
import { callsTo, fault, signIn } from '#/testing/phone';
import { disableBiometrics, enableBiometrics } from './biometricSignIn';

jest.mock('#/platform/biometrics', () => ({
  rnBiometrics: { createKeys: async () => ({ publicKey: 'a key' }) },
}));

test('a customer who has logged out meanwhile gets no biometric sign-in', async () => {
  await signIn('FULL');
  await cacheService.set(localAuthKeys.deviceUniqueId, 'phone-FULL');
  const isSetUp = enableBiometrics(useStore.getState().user!.id);
  clearCustomerData();
  await isSetUp;
  expect(callsTo('setupBiometric')).toHaveLength(1);
  expect(useStore.getState()).toMatchObject({ isBiometricsEnabled: false, biometricToken: null });
  expect(await cacheService.get(localAuthKeys.biometricToken)).toBeNull();
});

test('biometric sign-in is off if the bank didn’t get the new keys, which have replaced the old ones', async () => {
  await signIn('FULL');
  useStore.setState({ isBiometricsEnabled: true, biometricToken: 'signed by the old keys' });
  fault('setupBiometric', 500);
  await expect(enableBiometrics(useStore.getState().user!.id)).rejects.toThrow();
  expect(useStore.getState()).toMatchObject({ isBiometricsEnabled: false, biometricToken: null });
});

test('switching biometric sign-in off shows no error if only the bank fails, since this phone has stopped', async () => {
  await signIn('FULL');
  useStore.setState({ isBiometricsEnabled: true });
  fault('disableBiometric', 500);
  await disableBiometrics(useStore.getState().user!.id);
  expect(useStore.getState().isBiometricsEnabled).toBe(false);
});
