import { cacheService, localAuthKeys } from '#/core/cache';
import { callsTo, fault, signIn } from '#/testing/phone';
import { deleteRegisteredDevice } from './api';

test('the phone that replaces an old one is registered under its own id', async () => {
  await signIn('FULL');
  await cacheService.set(localAuthKeys.deviceUniqueId, 'new');
  fault('deleteExistingDevice', 200, { body: { success: true } });
  await deleteRegisteredDevice('old', true);
  const [{ body }] = callsTo('deleteExistingDevice');
  expect(body).toMatchObject({ uniqueId: 'old', deviceUniqueId: 'new', isRegisterCurrentDevice: true });
});
