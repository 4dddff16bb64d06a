import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { TabPages } from '#/components/global/bars/TabPages';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { CasBanners } from '#/features/statementImport/CasBanners';
import { DematHeader } from '../DematHeader';
import type { DematAccount, DematHolding } from '../types';
import { DematAccountDetailsHoldings } from './DematAccountDetailsHoldings';
import { DematAccountInformationDetails } from './DematAccountInformationDetails';

const ids = testIds.dematHolding;

const PAGES = {
  dematHoldingsDetail: DematAccountDetailsHoldings,
  dematAccountInformationDetail: DematAccountInformationDetails,
};

/** One demat account: its holdings and its holders. */
export function DematAccountPage({ account }: { account: DematAccount }) {
  const { t } = useTranslation();
  const withFunds = useStore(state => state.isDematIncludingMutualFundChecked);
  const [index, setIndex] = useState(0);
  const routes = [
    { key: 'dematHoldingsDetail' as const, title: t('common.holdings') },
    { key: 'dematAccountInformationDetail' as const, title: t('common.account_details') },
  ];
  const pending = account.pendingDematHoldingList ?? [];
  return (
    <ScreenFrame
      isList
      header={<DematHeader title={t('dashboard_holding.Stocks_and_Bonds')} />}
      footer={withFunds && <CasBanners isSyncButtonProp />}
    >
      <TabPages
        lazy
        swipeEnabled={false}
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) => {
          const Page = PAGES[route.key];
          return <Page dematData={account} />;
        }}
      />
      {pending.length > 0 && <PendingDematWidget accountList={pending} />}
    </ScreenFrame>
  );
}

/** Says that paper certificates are being converted. A press lists them. */
function PendingDematWidget({ accountList }: { accountList: DematHolding[] }) {
  const { t } = useTranslation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => pushOnce('pendingDematAccountsList', { dematAccountList: accountList })}
      style={styles.pending}
      {...testID(ids.pending_demat_section_action)}
    >
      <Box style={styles.picture}>
        <FontIcon name="book-open" type="solid" size={scale(16)} color={colors.primaryColor} />
      </Box>
      <Box flex={1}>
        <Text variant="text14SB" color="whiteText" {...testID(ids.conversion_in_progress)}>
          {t('common.demat_conversion_in_progress')}
        </Text>
        <Text variant="text12" color="whiteText" {...testID(ids.tap_to_check_status)}>
          {t('common.tap_to_check_status')}
        </Text>
      </Box>
      <ArrowRight isWhite />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  pending: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    padding: spacing.spacing16,
    borderTopLeftRadius: borderRadii.cardBorderRadius,
    borderTopRightRadius: borderRadii.cardBorderRadius,
    backgroundColor: colors.primaryColor,
  },
  picture: {
    width: scale(36),
    height: scale(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(18),
    backgroundColor: colors.whiteText,
  },
});
