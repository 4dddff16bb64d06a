import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { PageHeader } from '#/components/global/bars/PageHeader';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useStore } from '#/core/store';
import { CasBanners } from '#/features/statementImport/CasBanners';
import { DematBlueCard } from '../summary/DematBlueCard';
import type { DematHoldingStatement } from '../types';
import { DematAccountListItem } from './DematAccountListItem';
import { VeltraSecurity } from './VeltraSecurity';

/** The total of all demat accounts, and a list of them. */
export function DematMultipleAccountsList({
  data: { summary, demats },
}: Pick<DematHoldingStatement, 'data'>) {
  const { t } = useTranslation();
  const withFunds = useStore(state => state.isDematIncludingMutualFundChecked);
  const isBrokingOffered = useStore(state => state.isZtrFeatureEnabled);
  const { pages, channel } = analyticsKeys;
  usePageLoad(pages.Demat_Landing, channel.More);
  const [scrollY] = useState(() => new Animated.Value(0));
  return (
    <ScreenFrame
      scrollY={scrollY}
      header={<PageHeader title={t('dashboard_holding.Stocks_and_Bonds')} overlap scrollY={scrollY} />}
      contentStyle={styles.content}
      footer={withFunds && <CasBanners isSyncButtonProp />}
    >
      <Box style={styles.accounts}>
        <DematBlueCard summary={summary} />
        <Text
          accessibilityRole="header"
          variant="text16SB"
          color="primaryText"
          marginTop="spacing8"
          {...testID(testIds.dematHolding.account_title)}
        >
          {t('common.accounts')}
        </Text>
        {demats.map((account, index) => (
          <DematAccountListItem key={index} index={index} dematAccountItem={account} />
        ))}
      </Box>
      {isBrokingOffered && <VeltraSecurity />}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing24, paddingHorizontal: 0 },
  accounts: { gap: spacing.spacing16, paddingHorizontal: spacing.pageSpacing },
});
