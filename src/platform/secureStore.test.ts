import * as Keychain from 'expo-secure-store';
import { secureStore } from './secureStore';

const read = jest.spyOn(Keychain, 'getItemAsync');

test('the keychain is read only once for each key, but again after a failure', async () => {
  await Keychain.setItemAsync('token', 'from the last run');
  read.mockRejectedValueOnce(new Error('locked'));
  await expect(secureStore.get('token')).rejects.toThrow('locked');
  expect(await secureStore.get('token')).toBe('from the last run');
  expect(await secureStore.get('token')).toBe('from the last run');
  expect(read).toHaveBeenCalledTimes(2);
});

test('a value that was removed or replaced while the keychain was being read doesn’t come back', async () => {
  await Keychain.setItemAsync('removed', 'old');
  await Keychain.setItemAsync('replaced', 'old');
  const reads = [secureStore.get('removed'), secureStore.get('replaced')];
  await secureStore.remove('removed');
  await secureStore.set('replaced', 'new');
  await Promise.all(reads);
  expect(await secureStore.get('removed')).toBeNull();
  expect(await secureStore.get('replaced')).toBe('new');
});
