/*
 * Checks the path from a render error to the bank: a broken component makes the boundary show its
 * message, and the error's text must arrive in exactly one log request.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { openPassbook } from '#/testing/passbook';
import { callsTo } from '#/testing/phone';
import { Screens } from '../../navigation/Screens';
import { Urls } from '../../settings/urls';

jest.mock('../ProfileInfoCard', () => ({
  ProfileInfoCard() {
    throw new Error('No room for it');
  },
}));

test('the bank learns why the passbook could not be rendered', async () => {
  // React reports caught render errors to the console, which would clutter the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await openPassbook('FULL', Screens.MENU);
  expect(await screen.findByText('Go Back')).toBeOnTheScreen();
  await waitFor(() => expect(callsTo(Urls.syncLogs)).toHaveLength(1));
  expect(JSON.stringify(callsTo(Urls.syncLogs)[0].body)).toContain('No room for it');
});
