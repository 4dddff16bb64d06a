import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { fetched } from '#/components/global/fetched';
import { LoadFailed } from '#/components/global/notices/LoadFailed';
import { WhenOpened } from '#/components/global/sheets/WhenOpened';
import { colors } from '#/components/global/theme/colors';
import { getScreenHeight } from '#/components/global/theme/scale';
import { trackPageLoadEvent, useGetAnalyticsData } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { useOnNavigationFocus } from '#/core/navigation';
import { useStore } from '#/core/store';
import { useQuestion } from '#/core/useQuestion';
import { startAllowedScan } from '#/features/onboarding/permissions/appScan';
import { PlenviaLogo } from '#/icons';
import { onNetworkChange } from '#/platform/network';
import { enterApp, type LaunchQuestion, launch } from './launch';

const FCServerStatusModal = fetched(
  async () => (await import('./FCServerStatusModal')).FCServerStatusModal,
  null,
);

/** What the customer sees from the icon's tap to the first real screen. It stays beneath all others. */
export function InitialScreen() {
  const upgrade = useStore(state => state.fcServerStatus);
  const adobeObj = useGetAnalyticsData();
  const { open, ask } = useQuestion<LaunchQuestion>();
  const hasLeft = useRef(false);

  useEffect(() => {
    startAllowedScan();
    trackPageLoadEvent(analyticsKeys.pages.LaunchScreen, { channel: analyticsKeys.channel.Intro, adobeObj });
    launch(ask).then(() => {
      hasLeft.current = true;
    });
  }, []);

  // Back may lead here again, where there is nothing to do.
  useOnNavigationFocus(() => {
    if (hasLeft.current) enterApp();
  });

  return (
    <Box flex={1} backgroundColor="mainBackground" alignItems="center" justifyContent="center">
      <PlenviaLogo />
      {open?.question === 'noAnswer' ? (
        <BankOutOfReach onRetry={open.answer} />
      ) : (
        <ActivityIndicator size={15} color={colors.primaryColor} style={styles.spinner} />
      )}
      <WhenOpened isOpen={open?.question === 'upgrade'}>
        {() => (
          <FCServerStatusModal
            visible={open?.question === 'upgrade'}
            fcServerStatusData={upgrade ?? { isFCDown: false }}
            onPressHandle={() => open?.answer()}
          />
        )}
      </WhenOpened>
    </Box>
  );
}

/** The start goes on when the customer says so, or when the network is back. */
function BankOutOfReach({ onRetry }: { onRetry: () => void }) {
  useEffect(() => {
    const subscription = onNetworkChange(({ isConnected }) => isConnected && onRetry());
    return () => subscription.remove();
  }, [onRetry]);
  return (
    <Box style={styles.underLogo}>
      <LoadFailed onRetry={onRetry} />
    </Box>
  );
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', bottom: getScreenHeight(25) },
  underLogo: { position: 'absolute', top: '50%', marginTop: 72 },
});
