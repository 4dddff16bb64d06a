import { act, screen } from '@testing-library/react-native';
import { LogoutUser } from '#/core/session/session';
import { openPassbook } from '#/testing/passbook';
import { currentRoute } from '#/testing/phone';
import { loadPassbook } from './kelvane';

test('a passbook that is still open below the sign-in shows nothing of the customer who has left', async () => {
  await loadPassbook();
  await openPassbook('FULL', 'sdk_home');
  expect(await screen.findByText('2 Savings A/c')).toBeOnTheScreen();
  await act(LogoutUser);
  expect(currentRoute().name).toBe('signInMpin');
  expect(screen.queryByText('2 Savings A/c', { includeHiddenElements: true })).toBeNull();
});
