import { act, render } from '@testing-library/react-native';
import { BackHandler, StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { getRootState, navigate } from '#/core/navigation/navigation';
import { QueryProvider } from '#/core/query/QueryProvider';
import { setSessionState } from '#/core/session/state';
import { GestureRoot } from '#/platform/GestureRoot';
import { hideSplashScreen } from '#/platform/splashScreen';
import { pressBack, signIn } from '#/testing/phone';
import { AppNavigator } from './AppNavigator';
import { setInitialRoute, useLaunch } from './launch/launchState';

jest.mock('./push/usePush', () => ({ usePush: () => {} }));
jest.mock('#/platform/splashScreen', () => ({ hideSplashScreen: jest.fn() }));

beforeEach(() => useLaunch.setState({ initialRoute: undefined }));

const openNavigator = () =>
  render(
    <GestureRoot>
      <SafeAreaProvider>
        <QueryProvider>
          <AppNavigator />
        </QueryProvider>
      </SafeAreaProvider>
    </GestureRoot>,
  );

const pages = () => getRootState()?.routes.map(({ name }) => name);

test('the splash screen stays until the phone has received the first page', async () => {
  jest.useFakeTimers({ now: Date.now() });
  await openNavigator();
  await act(async () => setInitialRoute('signInMpin'));
  // An iPhone receives it at the end of this task.
  expect(hideSplashScreen).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(0));
  expect(hideSplashScreen).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('the phone’s Back button leads neither to the MPIN page nor past the lock', async () => {
  const exit = jest.spyOn(BackHandler, 'exitApp').mockImplementation();
  await openNavigator();
  await act(async () => setInitialRoute('signInMpin'));
  await pressBack();
  expect(exit).toHaveBeenCalledTimes(1);

  await signIn('FULL');
  // This page has no Back handler of its own.
  await act(async () => navigate('app_journey'));
  await act(async () => setSessionState('locked'));
  await pressBack();
  expect(pages()).toEqual(['signInMpin', 'app_journey']);
  await act(async () => setSessionState('signedIn'));
  await pressBack();
  expect(pages()).toEqual(['signInMpin', 'landing']);
});

test('the phone’s clock is dark on pages that don’t choose its colour', async () => {
  const choose = jest.spyOn(StatusBar, 'pushStackEntry');
  await openNavigator();
  await act(async () => setInitialRoute('splash'));
  // Later pages take precedence.
  expect(choose.mock.calls[0]).toEqual([expect.objectContaining({ barStyle: 'dark-content' })]);
});
