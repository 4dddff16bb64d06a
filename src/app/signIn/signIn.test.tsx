import { fireEvent, screen } from '@testing-library/react-native';
import { cacheService, localAuthKeys } from '#/core/cache';
import { fault, open } from '#/testing/phone';

test('an MPIN that the bank refuses without a word is not only taken away', async () => {
  await cacheService.set(localAuthKeys.deviceUniqueId, 'phone-FULL');
  fault('loginWithMpin', 401);
  await open('signInMpin');
  await fireEvent.changeText(screen.getByLabelText('mPIN'), '1357');
  expect(await screen.findByText('Something went wrong with authentication')).toBeOnTheScreen();
});
