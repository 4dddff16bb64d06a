import { cacheService, localAuthKeys } from '#/core/cache';
import { forgetCustomer } from '#/core/session/removal';
import { useStore } from '#/core/store';
import { callsTo, signIn } from '#/testing/phone';
import { enableBiometrics } from './biometricSignIn';

jest.mock('#/platform/biometrics', () => ({
  rnBiometrics: { createKeys: async () => ({ publicKey: 'a key' }) },
}));

test('who has logged out meanwhile isn’t let in by finger or face', async () => {
  await signIn('FULL');
  await cacheService.set(localAuthKeys.deviceUniqueId, 'phone-FULL');
  const isSetUp = enableBiometrics(useStore.getState().user!.id);
  forgetCustomer();
  await isSetUp;
  expect(callsTo('setupBiometric')).toHaveLength(1);
  expect(useStore.getState()).toMatchObject({ isBiometricsEnabled: false, biometricToken: null });
  expect(await cacheService.get(localAuthKeys.biometricToken)).toBeNull();
});
