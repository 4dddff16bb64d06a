import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { SecurityRow } from '#/bank/portfolio/types';
import { SimpleDataTable } from '#/components/global/lists/SimpleDataTable';
import { SimpleDataDefaultSeparator } from '#/components/global/lists/SimpleDataTableRow';
import { BottomSheetModal } from '#/components/global/sheets/BottomSheetModal';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { toFixedNumber } from '#/core/money/money';
import { AnalyticsCard } from '#/features/allocation/AnalyticsCard';
import { ViewAllLink } from '#/features/allocation/ViewAllLink';
import { SecuritiesExposureIcon } from '#/icons';

const ids = testIds.dashboardFlow.analyticsTab;
const { pages, channel, cta, actions } = analyticsKeys;

type WeightKey = 'overallExposure' | 'equityExposure' | 'debtExposure';

interface SecurityExposureProps {
  weightKey: WeightKey;
  /** The kind of securities, by its name in analytics. */
  label: 'Overall' | 'Equity' | 'Debt';
  securityData: SecurityRow[];
  /** The card shows the first of these. By default, the first of `securityData`. */
  tableData?: SecurityRow[];
}

/** The largest securities in the customer's funds. A sheet has all of them. */
export function SecurityExposure({
  weightKey,
  label,
  securityData,
  tableData = securityData,
}: SecurityExposureProps) {
  const { t } = useTranslation();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { handleClickEvent } = useHandleAdobeEvents(pages.Dashboard_Analytics, channel.Dashboard);
  const sheet = useHandleAdobeEvents(`Security exposure- ${label}`, channel.Dashboard);

  const handleViewAll = () => {
    handleClickEvent(cta.View_all, actions.HyperLink);
    sheet.handlePageLoadEvent();
    setIsSheetOpen(true);
  };

  return (
    <AnalyticsCard
      Icon={SecuritiesExposureIcon}
      title={t('analytics.exposureLabel')}
      titleKey={ids.dashboard_flow_analytics_accordion_overall_securities_exposure}
      note={t('analytics.top_5')}
    >
      <SecuritiesTable weightKey={weightKey} data={tableData.slice(0, 5)} widths={['48%', '26%', '22%']} />
      <ViewAllLink label={t('dashboard.view_all_securities_exposure')} onPress={handleViewAll} />
      <BottomSheetModal visible={isSheetOpen} snapPoints={['90%']} onDismiss={() => setIsSheetOpen(false)}>
        <Text accessibilityRole="header" variant="text18SB" color="primaryText" padding="spacing20">
          {t('fund_details.securities')}
        </Text>
        <SecuritiesTable isInSheet weightKey={weightKey} data={securityData} widths={['45%', '30%', '20%']} />
      </BottomSheetModal>
    </AnalyticsCard>
  );
}

interface SecuritiesTableProps {
  weightKey: WeightKey;
  data: SecurityRow[];
  widths: `${number}%`[];
  /** It fills the full width, and scrolls. */
  isInSheet?: boolean;
}

function SecuritiesTable({ weightKey, data, widths: [name, type, weight], isInSheet }: SecuritiesTableProps) {
  const { t } = useTranslation();
  return (
    <SimpleDataTable
      data={data}
      columns={['childInstrumentName', 'childAssetClassificationName', weightKey]}
      columnWidth={{ childInstrumentName: name, childAssetClassificationName: type, [weightKey]: weight }}
      columnGap="2%"
      headerFormatters={{
        childInstrumentName: t('common.name'),
        childAssetClassificationName: t('common.type'),
        [weightKey]: t('common.weight'),
      }}
      dataFormatters={{
        [weightKey]: row => Number(row[weightKey]) > 0 && `${toFixedNumber(row[weightKey], 2)}%`,
      }}
      overallSector={weightKey}
      headerContainerStyle={[styles.header, isInSheet && styles.inSheet]}
      rowContainerStyle={[styles.row, isInSheet && styles.inSheet]}
      virtualized={isInSheet}
      Separator={isInSheet ? ListSeparator : undefined}
    />
  );
}

const ListSeparator = () => <SimpleDataDefaultSeparator width="auto" marginHorizontal="spacing20" />;

const styles = StyleSheet.create({
  header: { padding: scale(8), backgroundColor: colors.lightTertiaryPrimary },
  row: { padding: scale(8) },
  inSheet: { paddingHorizontal: spacing.spacing20 },
});
