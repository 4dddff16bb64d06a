import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { OVERLAP_HEIGHT, PageHeader, PageHeaderTitle } from '#/components/global/bars/PageHeader';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents, usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import {
  CapitalGainHeaderIcon,
  MFReportsCapitalGainCardIcon,
  MFReportsHoldingStatmentIcon,
  MFReportsTransactionCardIcon,
} from '#/icons';
import { HoldingReport } from './HoldingReport';
import { MFReportsCard } from './MFReportsCard';
import { NoReports } from './NoReports';
import { useIsInvestor } from './useIsInvestor';

const { pages, channel, cta } = analyticsKeys;

/** All reports on mutual funds that the customer can get. */
export function ReportList() {
  const { t } = useTranslation();
  const isSignedIn = useStore(state => Boolean(state.user?.id));
  usePageLoad(pages.Reports_Landing_Page, channel.More);
  return (
    <ScreenFrame
      screenKey={testIds.reportsFlow.reportsFlowLandingScreen.screenTitle}
      isList={!isSignedIn}
      contentStyle={styles.cards}
      header={
        <PageHeader>
          <PageHeaderTitle
            variant="text20SB"
            marginHorizontal="spacing16"
            testIDKey={testIds.commonKeys.page_title}
          >
            {t('reports.other_report_title_mf')}
          </PageHeaderTitle>
        </PageHeader>
      }
    >
      <Box style={[styles.introduction, isSignedIn && styles.underCard]}>
        <Text variant="text14" color="lightNeutral" numberOfLines={3} flex={1}>
          {t('reports.reports_header_sub_title')}
        </Text>
        <CapitalGainHeaderIcon />
      </Box>
      {isSignedIn ? <Reports /> : <NoReports page={pages.Reports_Landing_Page} channel={channel.More} />}
    </ScreenFrame>
  );
}

function Reports() {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Reports_Landing_Page, channel.More);
  const hasOrdered = useStore(state => state.isTransactionPresent);
  const { isInvestor, load } = useIsInvestor();
  const [isHoldingReportOpen, setIsHoldingReportOpen] = useState(false);

  const openReport = (link: string, screen: 'mf_central_cg_statment' | 'transactions_report') => () => {
    handleClickEvent(link);
    pushOnce('reports', { screen });
  };
  return (
    <>
      <MFReportsCard
        icon={<MFReportsCapitalGainCardIcon />}
        title={t('reports.capital_gain')}
        description={t('reports.powered_by_mf')}
        externalText={t('reports.external_investment_report_title')}
        cardColor="lightTertiaryViolet"
        onPress={openReport(cta.Capital_Gain_Loss_Statement, 'mf_central_cg_statment')}
      />
      {(isInvestor || hasOrdered) && (
        <MFReportsCard
          icon={<MFReportsTransactionCardIcon />}
          title={t('reports.transaction_statement')}
          description={t('reports.transaction_report_summry_new')}
          cardColor="idealWeddingColor"
          onPress={openReport(cta.Transaction_Statement, 'transactions_report')}
        />
      )}
      <QueryGate isSmall queries={[load]} data={isInvestor}>
        {() =>
          isInvestor && (
            <MFReportsCard
              icon={<MFReportsHoldingStatmentIcon />}
              title={t('reports.holding_statement')}
              description={t('reports.holding_report_summary')}
              cardColor="lightTertiaryBlue"
              onPress={() => {
                handleClickEvent(cta.Holding_Report);
                setIsHoldingReportOpen(true);
              }}
            />
          )
        }
      </QueryGate>
      <LazyMount isOpen={isHoldingReportOpen}>
        {() => (
          <HoldingReport isVisible={isHoldingReportOpen} onClose={() => setIsHoldingReportOpen(false)} />
        )}
      </LazyMount>
    </>
  );
}

const styles = StyleSheet.create({
  cards: { gap: scale(16), paddingTop: 0 },
  introduction: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    paddingHorizontal: spacing.pageSpacing,
    paddingBottom: spacing.spacing20,
    backgroundColor: colors.primaryHeaderBg,
  },
  /** The first card overlaps this lower edge. */
  underCard: {
    marginHorizontal: -spacing.pageSpacing,
    marginBottom: -OVERLAP_HEIGHT - scale(16),
    paddingBottom: OVERLAP_HEIGHT + spacing.spacing20,
  },
});
