import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { ScreenStatusBar } from '#/components/ScreenStatusBar';
import { usePageLoadPerVisit } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useStore } from '#/core/store';
import { DashboardHeaderBar } from '#/features/dashboard/DashboardHeaderBar';
import { exploreFunds } from '#/features/riskProfile/exploreFunds';
import { NoInvestment } from '#/icons';
import { ScrollView } from '#/platform/lists';

const ids = testIds.preLoginDashboard;
const page = analyticsKeys.pages.Dashboard;
const channel = analyticsKeys.channel.Dashboard;

/** The dashboard before the first investment, with a button to start. */
export function Dashbaord() {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoadPerVisit(page, channel);

  const onPressStartInvesting = () => {
    const { setCurrentChannel, setCurrentModule } = useStore.getState();
    setCurrentChannel(channel);
    setCurrentModule({ module: page, pagename: page, channel: 'Scheme Select/ Search' });
    handleClickEvent(analyticsKeys.cta.StartInvesting);
    exploreFunds();
  };

  return (
    <Box flex={1} backgroundColor="mainBackground">
      <ScreenStatusBar barStyle="light-content" />
      <Box backgroundColor="primaryHeaderBg">
        <DashboardHeaderBar />
      </Box>
      <ScrollView contentContainerStyle={styles.content}>
        <NoInvestment />
        <Text
          variant="text20B"
          color="primaryText"
          textAlign="center"
          style={styles.title}
          {...testID(ids.pre_login_dashboard_title)}
        >
          {t('dashbaord.no_investments')}
        </Text>
        <Text
          variant="text14M"
          color="darkGrayText"
          textAlign="center"
          style={styles.description}
          {...testID(ids.pre_login_dashboard_description)}
        >
          {t('dashbaord.the_best_time_to_start_your')}
        </Text>
        <Button
          label={t('dashbaord.start_investing')}
          buttonKey={ids.pre_login_dashboard_start_investing_btn}
          onPress={onPressStartInvesting}
          style={styles.button}
        />
      </ScrollView>
    </Box>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.pageSpacing,
  },
  title: { marginTop: scale(35) },
  description: { width: '60%', marginTop: scale(10), marginBottom: scale(30) },
  button: { width: '100%' },
});
