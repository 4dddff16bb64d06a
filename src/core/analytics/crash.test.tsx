import { act, renderHook } from '@testing-library/react-native';
import { Trans } from 'react-i18next';
import { Text, View } from 'react-native';
import { crashReporter } from '#/platform/crashReporter';
import { extractButtonName } from './contentLabel';
import {
  extractApiName,
  handleGlobalError,
  logBreadcrumb,
  modifyOnPressToLogBreadcrumb,
  useAddCrashlyticsBreadCrumbForModal,
} from './crash';

const log = jest.spyOn(crashReporter, 'log');

test.each([
  ['Reporting/AccountAnalytics/1/getFundDetailsByAccountId', 'getFundDetails'],
  ['UserManagement/Account/1/fetchFolioByAccountId', 'fetchFolioByAccountId'],
  ['UserManagement/AppUser/1/generateOTPFor2FA', 'generateOTP'],
  ['OrderExecution/Cart/1/confirmCartForDeposits', 'confirmCart'],
  ['elsewhere', undefined],
  [undefined, undefined],
])('the call %s is logged as %s', (address, name) => {
  expect(extractApiName(address)).toBe(name);
});

const Icon = (_: { name: string }) => null;
const Question = (_: { title: string }) => null;

test.each([
  [[null, '', <Text key="pay">Pay</Text>], 'Pay'],
  [<Trans key="t" i18nKey="common.all" />, 'All'],
  [
    <View key="v">
      <Icon name="redo" />
    </View>,
    'redo',
  ],
  [
    <View key="id" testID="save_btn">
      <Text>Save</Text>
    </View>,
    'save_btn',
  ],
  [<Text key="n">{3} funds</Text>, '3 funds'],
  [<Question key="q" title="Log out?" />, 'Log out?'],
  [7, undefined],
])('reads the label of %#', (content, label) => {
  expect(extractButtonName(content)).toBe(label);
});

test('a press leaves a breadcrumb before its handler runs', () => {
  modifyOnPressToLogBreadcrumb(null, () => logBreadcrumb('acted'));
  expect(log.mock.calls).toEqual([['[BUTTON]: OnPress-User Pressed: Unknown button'], ['[INFO]: acted']]);
});

test('a sheet leaves a breadcrumb each time it opens', async () => {
  const { rerender } = await renderHook(
    ({ visible }: { visible: boolean }) => useAddCrashlyticsBreadCrumbForModal('Sheet', visible),
    { initialProps: { visible: true } },
  );
  for (const visible of [false, true]) await act(() => rerender({ visible }));
  expect(log.mock.calls).toEqual([['[MODAL]: Modal Loaded: Sheet'], ['[MODAL]: Modal Loaded: Sheet']]);
});

test('an uncaught error is reported, and still reaches the phone’s own handler', () => {
  const previous = jest.fn();
  let handler = previous;
  Object.assign(globalThis, {
    ErrorUtils: {
      getGlobalHandler: () => previous,
      setGlobalHandler: (next: typeof handler) => (handler = next),
    },
  });
  const record = jest.spyOn(crashReporter, 'recordError');
  handleGlobalError();

  const boom = new Error('boom');
  handler(boom, true);
  expect(log).toHaveBeenLastCalledWith('[ERROR]: Global Error boom, Fatal: true');
  expect(record).toHaveBeenCalledWith(boom);
  expect(previous).toHaveBeenCalledWith(boom, true);
});
