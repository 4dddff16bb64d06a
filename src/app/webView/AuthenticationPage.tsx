import { useState } from 'react';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { trackButtonClickEvent, useGetAnalyticsData } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { rethrowIfSignedOut } from '#/core/http/failure';
import { useWhenInFront } from '#/core/navigation/useWhenInFront';
import { string } from '#/core/schema';
import { refreshUser } from '#/core/session/customer';
import { cancelSignIn } from '#/core/session/removal';
import { sessionState } from '#/core/session/state';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import { CustomerWarningModal } from '#/features/onboarding/CustomerWarningModal';
import { leaveOnboarding } from '#/features/onboarding/shared/leaveOnboarding';
import { exitWebPage } from './exitWebPage';
import { PageFailed } from './PageFailed';
import { destinationAfterAuthentication, isBlocked } from './rules';
import type { CallBackStatus, WebViewRouteParams } from './types';
import { usePollCallBackStatus } from './usePollCallBackStatus';
import { WebView } from './WebView';

const { pages, cta, actions, channel } = analyticsKeys;

/** The bank's own page for identification. The app then gets the outcome from the bank, not from the page. */
export function AuthenticationPage({
  uri = '',
  successUrl,
  failureUrl,
  authCode,
  deviceId,
}: WebViewRouteParams) {
  const adobeObj = useGetAnalyticsData();
  const whenInFront = useWhenInFront();
  const [warning, setWarning] = useState<{ appUserStatus?: number; remarks?: string }>();

  const proceed = async (outcome: CallBackStatus) => {
    const { user, forgotMpin } = useStore.getState();
    const { appUserStatus, remarks } = user?.mpinSetup ? user : outcome;
    if (outcome.handleCallbackStatus && isBlocked(appUserStatus)) {
      return setWarning({ appUserStatus, remarks: string(remarks) });
    }
    const hasEnteredMpin = sessionState() === 'signedIn';
    const destination = destinationAfterAuthentication(outcome, {
      user,
      hasEnteredMpin,
      forgotMpin,
      deviceId,
    });
    // The sign-in by MPIN begins a new session.
    if (destination[0] === 'signInMpin') await cancelSignIn();
    exitWebPage(destination);
  };
  const handleOutcome = async (outcome: CallBackStatus) => {
    // For a customer with an MPIN, the authentication may have changed their record.
    if (outcome.handleCallbackStatus && useStore.getState().user?.mpinSetup) {
      await refreshUser().catch(rethrowIfSignedOut);
    }
    whenInFront(() => proceed(outcome).catch(showErrorToast));
  };
  const { state, startPolling } = usePollCallBackStatus(authCode, outcome => {
    handleOutcome(outcome).catch(showErrorToast);
  });
  const handleUrlChange = (url: string) => {
    if ([successUrl, failureUrl].some(endUrl => endUrl && url.includes(endUrl))) startPolling();
  };

  const explore = async () => {
    trackButtonClickEvent(pages.WebView, cta.JustExploreTheApp, actions.CTA, {
      channel: channel.Onboarding,
      adobeObj,
    });
    setWarning(undefined);
    await leaveOnboarding();
  };

  if (state === 'failed') return <PageFailed onRetry={startPolling} />;
  return (
    <>
      {state === 'polling' ? <PageLoader /> : <WebView source={{ uri }} onUrlChange={handleUrlChange} />}
      <CustomerWarningModal isVisible={Boolean(warning)} errorMsg={warning} submitBtn={explore} />
    </>
  );
}
