import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageLoader } from '#/components/global/PageLoader';
import { exitApp, useBackButton } from '#/components/global/useBackButton';
import { trackButtonClickEvent, trackPageLoadEvent, useGetAnalyticsData } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { USER_STATUS } from '#/core/constants';
import { useStore } from '#/core/store';
import { PermissionModal } from '#/features/onboarding/permissions/PermissionModal';
import { loginWithBiometric, signInWithMpin } from './api';
import { leaveForSignUp } from './completeSignIn';
import { MpinEntry } from './MpinEntry';
import { SignInSheets } from './SignInSheets';
import { putRight } from './thisPhone';
import { useBiometrics } from './useBiometrics';
import { useGreeting } from './useGreeting';
import { useNothingBeneath } from './useNothingBeneath';
import { useSignIn } from './useSignIn';
import { WealthMPinBg } from './WealthMPinBg';

const { pages, channel: channels, cta, actions } = analyticsKeys;

const leaveApp = () => {
  exitApp();
  return true;
};

/** The bank's door: the MPIN, or the finger or face that stands for it. */
export function Signin() {
  const { greeting, refresh } = useGreeting();
  const { stage, open, signIn } = useSignIn();
  const { sensor, authenticate } = useBiometrics(signature =>
    signIn('biometrics', () => loginWithBiometric(signature)),
  );
  const channel = useStore(state => (state.isCasFlow ? channels.Onboarding_CAS : channels.Onboarding));
  const adobeObj = { ...useGetAnalyticsData(), loginStatus: USER_STATUS.GUEST };
  useBackButton(leaveApp);
  useNothingBeneath();

  useEffect(() => trackPageLoadEvent(pages.EnterMPIN, { channel, adobeObj }), []);
  useFocusEffect(
    useCallback(() => {
      useStore.getState().setForgotMpin(false);
      refresh();
      putRight().then(refresh);
    }, []),
  );

  const enterMpin = async (mpin: string) => {
    await signIn('mpin', () => signInWithMpin(mpin));
    refresh();
  };
  const forgetMpin = () => {
    trackButtonClickEvent(pages.EnterMPIN, cta.Reset_here, actions.HyperLink, { channel, adobeObj });
    leaveForSignUp({ forgotMpin: true });
  };

  return (
    <Box flex={1} backgroundColor="primaryColorDark">
      <WealthMPinBg style={StyleSheet.absoluteFill} />
      {stage === 'entering' && !open ? (
        <PageLoader />
      ) : (
        <MpinEntry
          {...greeting}
          isWaiting={stage !== 'entry'}
          sensor={sensor}
          onMpin={enterMpin}
          onForgotten={forgetMpin}
          onBiometrics={authenticate}
        />
      )}
      <SignInSheets open={open} />
      <PermissionModal />
    </Box>
  );
}
