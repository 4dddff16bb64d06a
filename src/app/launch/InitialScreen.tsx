import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/Button';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { getScreenHeight } from '#/components/global/theme/scale';
import { trackPageLoadEvent, useGetAnalyticsData } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { useStore } from '#/core/store';
import { startAllowedScan } from '#/features/onboarding/permissions/appScan';
import { PlenviaLogo } from '#/icons';
import { onNetworkChange } from '#/platform/network';
import { useQuestion } from '../useQuestion';
import { FCServerStatusModal } from './FCServerStatusModal';
import { enterApp, type LaunchQuestion, launch } from './launch';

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
  useFocusEffect(
    useCallback(() => {
      if (hasLeft.current) enterApp();
    }, []),
  );

  return (
    <Box flex={1} backgroundColor="mainBackground" alignItems="center" justifyContent="center">
      <PlenviaLogo />
      {open?.question === 'offline' || open?.question === 'noAnswer' ? (
        <BankOutOfReach isOffline={open.question === 'offline'} onRetry={open.answer} />
      ) : (
        <ActivityIndicator size={15} color={colors.primaryColor} style={styles.spinner} />
      )}
      <FCServerStatusModal
        visible={open?.question === 'upgrade'}
        fcServerStatusData={upgrade ?? { isFCDown: false }}
        onPressHandle={() => open?.answer()}
      />
    </Box>
  );
}

/** The start goes on when the customer says so, or when the network is back. */
function BankOutOfReach({ isOffline, onRetry }: { isOffline: boolean; onRetry: () => void }) {
  const { t } = useTranslation();
  useEffect(() => {
    const subscription = onNetworkChange(({ isConnected }) => isConnected && onRetry());
    return () => subscription.remove();
  }, [onRetry]);
  return (
    <Box style={styles.underLogo}>
      <Text variant="text16SB" color="primaryText" textAlign="center">
        {t(
          isOffline
            ? 'account_postlogin.no_internet_connection'
            : 'account_postlogin.oh_no_somethings_went_wrong',
        )}
      </Text>
      <Text
        variant="text14"
        color="greyText"
        textAlign="center"
        marginTop="spacing8"
        marginBottom="spacing24"
      >
        {t(
          isOffline
            ? 'account_postlogin.there_seems_a_problem'
            : 'account_postlogin.we_are_working_on_to_fix_this_problem',
        )}
      </Text>
      <Button size="medium" label={t('account_postlogin.try_again')} onPress={onRetry} />
    </Box>
  );
}

const styles = StyleSheet.create({
  spinner: { position: 'absolute', bottom: getScreenHeight(25) },
  underLogo: { position: 'absolute', top: '50%', marginTop: 72, alignItems: 'center', paddingHorizontal: 40 },
});
