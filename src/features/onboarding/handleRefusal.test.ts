import { errors } from '#/core/errors';
import { navigate } from '#/core/navigation/navigation';
import { setSessionState } from '#/core/session/state';
import { useStore } from '#/core/store';
import * as toasts from '#/core/toasts';
import { handleRefusal } from './handleRefusal';

jest.mock('#/core/navigation/navigation', () => ({
  ...jest.requireActual('#/core/navigation/navigation'),
  navigate: jest.fn(),
}));
const toast = jest.spyOn(toasts, 'showErrorToast').mockImplementation();

const codes = { KERVOVerified: 7, investmentAccountReady: 12 };
const APPUSERSTATUS = Object.fromEntries(Object.entries(codes).map(([name, value]) => [name, { value }]));
const stage = (message: string) => ({ statusCode: 484, message });

beforeEach(() => {
  setSessionState('signedIn');
  useStore.setState({ user: { id: 1, mpinSetup: true }, globalOptionData: { APPUSERSTATUS } });
});

test.each([
  ['{"appUserStatus":7}', { screen: 'ChooseAccount' }],
  ['{"appUserStatus":12}', { screen: 'etb_redirection', params: { stepperCount: 2 } }],
  ['{"appUserStatus":2}', { screen: 'EmailIdAndPan' }],
  [
    '{"appUserStatus":17,"remarks":"why"}',
    { screen: 'pan', params: { isOpenWarningModal: true, appUserStatus: 17, remarks: 'why' } },
  ],
])('a refusal that names the real stage leads there: %s', (message, step) => {
  handleRefusal(stage(message), { isFocused: () => true });
  expect(navigate).toHaveBeenCalledWith('auth', step);
  expect(toast).not.toHaveBeenCalled();
});

test.each([
  ['is sent back to an earlier step', 8, 7, 1],
  ['has to repeat a step', 9, 9, 1],
  ['is further along than the app knows', 10, 26, 0],
  ['has finished', 26, 13, 0],
  ['is informed by a sheet', 8, 6, 0],
])('a customer who %s (status %d, then %d) sees an error %d times', (_, appUserStatus, real, times) => {
  useStore.setState({ user: { id: 1, mpinSetup: true, appUserStatus } });
  handleRefusal(stage(JSON.stringify({ appUserStatus: real })), { isFocused: () => true });
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(toast.mock.calls).toEqual(Array(times).fill([errors.SomethingWentWrong]));
});

test.each([
  ['the reason is shown', { statusCode: 412, message: 'Not now' }, { statusCode: 412, message: 'Not now' }],
  ['an unknown stage shows an error', stage('{"appUserStatus":99}'), errors.SomethingWentWrong],
  ['an unreadable stage shows an error', stage('oops'), stage('oops')],
])('%s, and the customer stays', (_, error, shown) => {
  handleRefusal(error, { isFocused: () => true });
  expect(toast).toHaveBeenCalledWith(shown);
  expect(navigate).not.toHaveBeenCalled();
});

test('a customer who has left the step isn’t taken anywhere', () => {
  handleRefusal(stage('{"appUserStatus":7}'), { isFocused: () => false });
  expect(navigate).not.toHaveBeenCalled();
  expect(toast).not.toHaveBeenCalled();
});
