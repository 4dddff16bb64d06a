import { checkForUpdate } from 'expo-in-app-updates';
import { Alert } from 'react-native';
import { offerUpdate } from './storeUpdate';

jest.mock('expo-in-app-updates', () => ({ checkForUpdate: jest.fn() }));

test('nobody is held by an update that the store doesn’t have yet', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  jest.mocked(checkForUpdate).mockResolvedValue({ updateAvailable: false, storeVersion: '1.0.0' });
  expect(await offerUpdate({ isForced: true, storePage: '' })).toBe('notNeeded');
  expect(alert).not.toHaveBeenCalled();
});
