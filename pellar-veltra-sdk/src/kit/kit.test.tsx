import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DeviceEventEmitter, Text } from 'react-native';
import { advanceClock } from '#/core/clock';
import { show } from '#/testing/phone';
import { AppProvider } from '../state/AppContext';
import { SdkProvider } from '../state/SdkContext';
import { BankAccounts } from './BankAccounts';
import { BottomSheetModal } from './BottomSheetModal';
import { Button } from './Button';
import { withErrorBoundary } from './ErrorBoundary';
import { FeedbackForm } from './FeedbackForm';
import { Loading } from './Loading';
import { Toast } from './Toast';

afterEach(() => jest.useRealTimers());

const draw = (part: ReactElement) =>
  show(
    <SdkProvider>
      <AppProvider>{part}</AppProvider>
    </SdkProvider>,
  );

const account = (place: number, more = {}) => ({
  accRefNumber: `A${place}`,
  accType: 'SAVINGS',
  maskedAccNumber: `XXXX${place}`,
  FIType: 'DEPOSIT',
  ...more,
});

test('a button logs its presses, but not while it is disabled', async () => {
  const records: unknown[] = [];
  const subscription = DeviceEventEmitter.addListener('pellarSdkEvents', record => records.push(record));
  const onPress = jest.fn();
  await draw(<Button testID="next" analyticsData={{ step: 1 }} onPress={onPress} />);
  await fireEvent.press(screen.getByText('Next'));
  await screen.rerender(<Button testID="next" disabled onPress={onPress} />);
  await fireEvent.press(screen.getByText('Next'));
  subscription.remove();
  expect(records).toEqual([{ timestamp: expect.any(Number), event: 'next', type: 'cta', step: 1 }]);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a tap beside the controls of a sheet leaves the keyboard open', async () => {
  await draw(<BottomSheetModal visible title="Why?" />);
  const [content] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  expect(content).toHaveProp('keyboardShouldPersistTaps', 'always');
});

test('a toast disappears by itself, each time it is shown', async () => {
  // Only the test advances the clock. On a busy machine, rendering could take longer than a toast lasts.
  jest.useFakeTimers();
  const dismiss = jest.fn();
  await draw(<Toast message="Saved" dismiss={dismiss} />);
  await act(() => advanceClock(2000));
  expect(dismiss).not.toHaveBeenCalled();
  await act(() => advanceClock(1000));
  await screen.rerender(<Toast message="Saved" dismiss={dismiss} visible={false} />);
  await screen.rerender(<Toast message="Saved" dismiss={dismiss} />);
  await act(() => advanceClock(3000));
  expect(dismiss).toHaveBeenCalledTimes(2);
  await screen.rerender(<Toast message="First" dismiss={dismiss} />);
  await act(() => advanceClock(2000));
  await screen.rerender(<Toast message="Second" dismiss={dismiss} />);
  await act(() => advanceClock(2000));
  expect(dismiss).toHaveBeenCalledTimes(2);
});

test('content that fails to render is reported, and can be tried again', async () => {
  const consoleError = jest.spyOn(console, 'error').mockImplementation();
  const onEvent = jest.fn();
  const subscription = DeviceEventEmitter.addListener('pellarSdkEvents', onEvent);
  let error: Error | undefined = new Error('No name');
  const Greeting = withErrorBoundary(({ name }: { name: string }) => {
    if (error) throw error;
    return <Text>{name}</Text>;
  });
  await draw(<Greeting name="Asha" />);
  expect(onEvent).toHaveBeenCalledWith(expect.objectContaining({ event: 'ErrorBoundary', error }));
  error = undefined;
  await fireEvent.press(screen.getByText('Retry'));
  subscription.remove();
  consoleError.mockRestore();
  expect(screen.getByText('Asha')).toBeOnTheScreen();
});

test('the texts of a loading page rotate', async () => {
  await draw(<Loading multiDescription descriptionArr={['one', 'two']} />);
  for (const text of ['one', 'two', 'one']) {
    expect(screen.getByTestId('description')).toHaveTextContent(text);
    await act(() => advanceClock(3000));
  }
});

test('a reason is reported at once, "Others" with its text, which stays for customers who return to it', async () => {
  const onChange = jest.fn();
  const options = ['declineConsentOption1', 'declineConsentOption5', ''].map(key => ({ key, value: key }));
  await draw(<FeedbackForm options={options} onChange={onChange} />);
  expect(onChange).toHaveBeenLastCalledWith({});
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  await fireEvent.press(screen.getByText('Others'));
  await fireEvent.changeText(screen.getByLabelText('reason'), '  ');
  expect(onChange).toHaveBeenLastCalledWith({ reason: 'Others' });
  await fireEvent.changeText(screen.getByLabelText('reason'), 'Later');
  expect(onChange).toHaveBeenLastCalledWith({ reason: 'Others', otherReason: 'Later' });
  await fireEvent.press(screen.getByText("I didn't receive verification OTP."));
  expect(screen.queryByLabelText('reason')).toBeNull();
  expect(onChange).toHaveBeenLastCalledWith({ reason: "I didn't receive verification OTP." });
  await fireEvent.press(screen.getByText('Others'));
  expect(onChange).toHaveBeenLastCalledWith({ reason: 'Others', otherReason: 'Later' });
});

test('a bank is selected first, then its accounts', async () => {
  const onPress = jest.fn();
  const accountOnPress = jest.fn();
  const bank = {
    fipId: 'B',
    fipName: 'Bank of the Twenty-One',
    accounts: [1, 2, 3, 4].map(index => account(index)),
  };
  await draw(<BankAccounts bank={bank} onPress={onPress} accountOnPress={accountOnPress} />);
  expect(screen.getByText('Bank of the Twenty-O...')).toBeOnTheScreen();
  expect(screen.queryByText('****4')).toBeNull();
  await fireEvent.press(screen.getByText('+1 more accounts'));
  expect(onPress).toHaveBeenCalledWith(bank);
  await screen.rerender(<BankAccounts bank={{ ...bank, selected: true }} accountOnPress={accountOnPress} />);
  await fireEvent.press(screen.getByText('****4'));
  expect(accountOnPress).toHaveBeenCalledWith('B', 'A4');
});

test('all accounts of a bank that has been added can be listed without selecting it', async () => {
  const onPress = jest.fn();
  const accounts = [1, 2, 3, 4].map(index => account(index, { approved: true }));
  const bank = { fipId: 'B', fipName: 'Bank', accounts, allLinked: true };
  await draw(<BankAccounts bank={bank} onPress={onPress} />);
  await fireEvent.press(screen.getByText('+1 more accounts'));
  expect(screen.getByText('****4')).toBeOnTheScreen();
  expect(onPress).not.toHaveBeenCalled();
});
