import { fireEvent, screen } from '@testing-library/react-native';
import { cacheService, localAuthKeys } from '#/core/cache';
import { useStore } from '#/core/store';
import { fault, hold, open, signIn } from '#/testing/phone';
import { seededCustomer } from '../../../sandbox/bank';
import { leaveToRightfulUser } from './thisPhone';

test('an MPIN that the bank refuses without a word is not only taken away', async () => {
  await cacheService.set(localAuthKeys.deviceUniqueId, 'phone-FULL');
  fault('loginWithMpin', 401);
  await open('signInMpin');
  await fireEvent.changeText(screen.getByLabelText('mPIN'), '1357');
  expect(await screen.findByText('Something went wrong with authentication')).toBeOnTheScreen();
});

test('a phone that is given back late doesn’t take the next sign-in with it', async () => {
  await signIn('EMPTY');
  const answer = hold('setAppUserAsPersumedRightFulUserForDevice');
  const givenBack = leaveToRightfulUser();
  await signIn('FULL');
  answer();
  await givenBack;
  expect(useStore.getState().user?.id).toBe(seededCustomer('FULL').id);
});
