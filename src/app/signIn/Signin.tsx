import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { leaveApp, useBackButton } from '#/components/global/bars/useBackButton';
import { lazyComponent } from '#/components/global/lazyComponent';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import { trackButtonClickEvent, trackPageLoadEvent, useGetAnalyticsData } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useOnboardingChannel } from '#/core/analytics/useOnboardingChannel';
import { USER_STATUS } from '#/core/constants';
import { useOnMount } from '#/core/hooks/useOnMount';
import { useOnNavigationFocus } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { loginWithBiometric, signInWithMpin } from './api';
import { leaveForSignUp } from './completeSignIn';
import { cleanUpInterruptedSignIn } from './deviceBinding';
import { MpinEntry } from './MpinEntry';
import { useBiometrics } from './useBiometrics';
import { useGreeting } from './useGreeting';
import { useLockOnFocus } from './useLockOnFocus';
import { useSignIn } from './useSignIn';
import { WealthMPinBg } from './WealthMPinBg';

const SignInSheets = lazyComponent(async () => (await import('./SignInSheets')).SignInSheets, null);

const { pages, cta, actions } = analyticsKeys;

/** The sign-in page, by MPIN or biometrics. */
export function Signin() {
  const { greeting, refresh } = useGreeting();
  const { isWaiting, open, signIn } = useSignIn();
  /** A new sign-in waits for this. Otherwise its session would be removed with the old one. */
  const cleanup = useRef<Promise<void>>(undefined);
  const { sensor, authenticate, isPrompting } = useBiometrics(signature =>
    signIn('biometrics', async () => {
      await cleanup.current;
      return loginWithBiometric(signature);
    }),
  );
  const channel = useOnboardingChannel();
  const adobeObj = { ...useGetAnalyticsData(), loginStatus: USER_STATUS.GUEST };
  const isWarningOpen = useStore(state =>
    Boolean(state.lookoutNetworkData || state.lookoutMaliciousAppData || state.isEnablePermissionModal),
  );
  useBackButton(leaveApp);
  useLockOnFocus();

  useOnMount(() => trackPageLoadEvent(pages.EnterMPIN, { channel, adobeObj }));
  useOnNavigationFocus(() => {
    useStore.getState().setForgotMpin(false);
    refresh();
    cleanup.current = cleanUpInterruptedSignIn().then(refresh);
  });

  const enterMpin = async (mpin: string) => {
    await signIn('mpin', async () => {
      await cleanup.current;
      return signInWithMpin(mpin);
    });
    refresh();
  };
  const resetMpin = () => {
    trackButtonClickEvent(pages.EnterMPIN, cta.Reset_here, actions.HyperLink, { channel, adobeObj });
    leaveForSignUp({ forgotMpin: true });
  };

  return (
    <Box flex={1} backgroundColor="primaryColorDark">
      <WealthMPinBg style={StyleSheet.absoluteFill} />
      <MpinEntry
        {...greeting}
        isWaiting={isWaiting}
        isCovered={isWarningOpen || isPrompting}
        sensor={sensor}
        onMpin={enterMpin}
        onForgotten={resetMpin}
        onBiometrics={authenticate}
      />
      <LazyMount isOpen={isWarningOpen || open !== null}>{() => <SignInSheets open={open} />}</LazyMount>
    </Box>
  );
}
