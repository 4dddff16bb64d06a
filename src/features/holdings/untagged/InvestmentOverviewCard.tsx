import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { GoalItem } from '#/bank/goals/types';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { shorthandFormatterWithCurrency, toFixedNumber, truncateDecimal } from '#/core/money/money';
import { BlueBalance } from '#/icons';

const ids = testIds.unTaggedInvestmentFlow;
const PICTURE = scale(104);

const idOf = (text: string, index: number) => testID(`${text}${ids.demat_blue_card_screen}${index}`);

/** The total of all holdings that belong to no goal. */
export function InvestmentOverviewCard({ goal }: { goal?: GoalItem }) {
  const { t } = useTranslation();
  const { totalCurrentValue, totalInvestedAmount, absoluteProfitLoss, percentageProfitLoss, xirr } =
    goal ?? {};
  const figures = [
    {
      title: t('dashboard.invested_value'),
      value: shorthandFormatterWithCurrency(totalInvestedAmount) || HYPHEN_PLACEHOLDER,
    },
    {
      title: t('dashboard.gain'),
      value: shorthandFormatterWithCurrency(absoluteProfitLoss) || HYPHEN_PLACEHOLDER,
      percent:
        percentageProfitLoss === undefined
          ? HYPHEN_PLACEHOLDER
          : `(${toFixedNumber(percentageProfitLoss, 1)}%)`,
    },
    { title: t('dashboard.xirr'), value: xirr ? `${truncateDecimal(xirr)}%` : HYPHEN_PLACEHOLDER },
  ];
  return (
    <>
      <Box backgroundColor="primaryColorDark" style={styles.card}>
        <BlueBalance width={PICTURE} height={PICTURE} style={styles.picture} />
        <Text variant="text12" color="whiteText" {...testID(ids.demat_blue_card_title)}>
          {t('dashboard.market_value')}
        </Text>
        <Text variant="text32B" color="whiteText" {...testID(ids.demat_blue_card_title1)}>
          {totalCurrentValue ? shorthandFormatterWithCurrency(totalCurrentValue) : HYPHEN_PLACEHOLDER}
        </Text>
        <Box style={styles.figures}>
          {figures.map(({ title, value, percent }, index) => (
            <Box key={title}>
              <Text variant="text12" color="whiteText" {...idOf(title, index)}>
                {title}
              </Text>
              <Text variant="text16SB" color="whiteText" {...idOf(value, index)}>
                {value}
                {percent && (
                  <Text variant="text14M" color="successTextColorDarkBg" {...idOf(percent, index)}>
                    {` ${percent}`}
                  </Text>
                )}
              </Text>
            </Box>
          ))}
        </Box>
      </Box>
      <Box backgroundColor="balanceRedBox" borderRadius="radius8" padding="spacing12">
        <Text variant="text12M" color="balanceRedColor" textAlign="center">
          {t('common.investment_not_mapped')}
        </Text>
      </Box>
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    marginBottom: spacing.spacing12,
    paddingHorizontal: spacing.spacing20,
    paddingVertical: spacing.spacing24,
    borderRadius: borderRadii.filterPill,
  },
  picture: { position: 'absolute', top: 0, right: 0 },
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spacing.spacing20,
    rowGap: spacing.spacing15,
    marginTop: spacing.spacing15,
  },
});
