import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import { advanceClock } from '../clock';
import { GLOBAL_TIMEOUT } from '../constants';
import { goBack, navigate, navigationRef } from '../navigation/navigation';
import { setSessionState } from '../session/state';
import { deferMessages, showDeferredMessages } from '../session/tellCustomer';
import { useToast } from '../toasts';
import { useBankChange, useBankLookup } from './useBankCall';

const Root = createNativeStackNavigator();

/** Starts a call on a screen. The returned functions end it. */
async function start(useCall: (call: () => Promise<() => void>) => ReturnType<typeof useBankLookup>) {
  let answer = (_: () => void) => {};
  let refuse = (_: string) => {};
  const call = () =>
    new Promise<() => void>((resolve, reject) => {
      answer = resolve;
      refuse = reject;
    });
  const { result } = await renderHook(() => useCall(call), {
    wrapper: ({ children }) => (
      <NavigationContainer ref={navigationRef}>
        <Root.Navigator>
          <Root.Screen name="splash">{() => children}</Root.Screen>
          <Root.Screen name="reports">{() => null}</Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    ),
  });
  await act(async () => void result.current[0]());
  return { answer, refuse };
}

test.each([
  ['a change continues', useBankChange, 1],
  ['a lookup opens nothing by itself', useBankLookup, 0],
])('%s when the customer is back from a link that they followed meanwhile', async (_, useCall, times) => {
  const { answer } = await start(useCall);
  await act(async () => navigate('reports'));
  const next = jest.fn();
  await act(async () => answer(next));
  expect(next).not.toHaveBeenCalled();
  await act(async () => goBack());
  expect(next).toHaveBeenCalledTimes(times);
});

test('if the app has locked meanwhile, a failure is shown after the MPIN', async () => {
  const { refuse } = await start(useBankChange);
  setSessionState('locked');
  await act(async () => refuse('Too late'));
  expect(useToast.getState().toast).toBeUndefined();
  await act(async () => setSessionState('signedIn'));
  await act(async () => advanceClock(GLOBAL_TIMEOUT));
  expect(useToast.getState().toast?.text1).toBe('Too late');
});

test('a change that was made in the background is told after the MPIN, if the app locks on the customer’s return', async () => {
  const { answer } = await start(call =>
    useBankChange(async () => ({ next: await call(), message: 'Money moved' })),
  );
  deferMessages();
  await act(async () => answer(() => {}));
  setSessionState('locked');
  showDeferredMessages();
  await act(async () => setSessionState('signedIn'));
  await act(async () => navigate('reports'));
  await act(async () => advanceClock(GLOBAL_TIMEOUT));
  expect(useToast.getState().toast?.text1).toBe('Money moved');
});
