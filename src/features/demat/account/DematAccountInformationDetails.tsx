import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { LabelValue } from '#/components/global/lists/LabelValue';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { ScrollView } from '#/platform/lists';
import { generateHolderString } from '../holdings';
import type { DematAccount } from '../types';

const ids = testIds.dematHolding;

/** The holders of a demat account, and its depository. */
export function DematAccountInformationDetails({ dematData }: { dematData: DematAccount }) {
  const { t } = useTranslation();
  const { pages, channel } = analyticsKeys;
  usePageLoad(pages.Demat_Accounts_Holder_Details, channel.More);
  const { dpId = '', dematAcctNum, firstHolderName, secondHolderName, thirdHolderName } = dematData;
  const rows = [
    [t('common.primary_account_number'), firstHolderName],
    [t('common.other_holder'), generateHolderString(secondHolderName, thirdHolderName)],
    [t('common.depository'), dematData.depository],
  ];
  return (
    <ScrollView>
      <Box style={styles.account}>
        <Text variant="text16SB" color="primaryText" {...testID(ids.account_detail_title)}>
          {`${dpId}-${dematAcctNum}`}
        </Text>
        <Text variant="text12" color="darkGrayText" {...testID(ids.account_detail_subtitle)}>
          {`DP ID: ${dpId} Client ID: ${dematAcctNum}`}
        </Text>
      </Box>
      <Box style={styles.holders}>
        <Text
          accessibilityRole="header"
          variant="text16SB"
          color="primaryText"
          {...testID(ids.demat_holding_holder_detail_title)}
        >
          {t('common.holder_details')}
        </Text>
        {rows.map(([label, value = ''], index) => (
          <LabelValue
            key={label}
            label={label ?? ''}
            value={value}
            labelTestId={`${ids.holder_Detail_list_title}${index + 1}`}
            valueTestId={`${ids.holder_Detail_list_subtitle}${index + 1}`}
          />
        ))}
      </Box>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  account: {
    gap: spacing.spacing4,
    padding: spacing.pageSpacing,
    borderBottomWidth: scale(8),
    borderColor: colors.balanceBlueBox,
  },
  holders: { gap: spacing.spacing16, padding: spacing.pageSpacing },
});
