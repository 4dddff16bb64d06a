import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { RangeSlider } from '#/components/global/fields/RangeSlider';
import { Separator } from '#/components/global/layout/separators';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { calculateFv } from '#/core/money/futureValue';
import { shorthandFormatter, shorthandFormatterWithCurrency } from '#/core/money/money';

const ids = testIds.fundDetailsFlow.return_cal;

const MIN_AMOUNT = 1000;
const MAX_AMOUNT = 1_000_000;

const PERIODS = [
  { years: 1, field: 'mutualFundsReturnFor1Year', title: 'fund_details.one_year_returns' },
  { years: 2, field: 'mutualFundsReturnFor2Year', title: 'fund_details.two_year_returns' },
  { years: 3, field: 'mutualFundsReturnFor3Year', title: 'fund_details.three_year_returns' },
  { years: 5, field: 'mutualFundsReturnFor5Year', title: 'fund_details.five_year_returns' },
] as const;

/** What an amount would have grown to over several periods. */
export function LumpSumCalculator({ fund }: { fund: FundDetailData }) {
  const { t } = useTranslation();
  const [amount, setAmount] = useState(500_000);
  return (
    <Box gap={12}>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Text variant="text12SB" color="primaryText" {...testID(ids.fund_details_lumpsum_amount)}>
          {t('fund_details.amount')}
          <Text variant="text12" color="darkGrayText">
            {t('common.lumpsum_with_braces')}
          </Text>
        </Text>
        <Text variant="text20B" color="primaryText" {...testID(ids.fund_details_lumpsum_slider_value)}>
          {shorthandFormatterWithCurrency(amount)}
        </Text>
      </Box>
      <RangeSlider
        color="primary"
        maximumTrackTintColor={colors.inActiveSliderColor}
        accessibilityLabel={t('fund_details.amount')}
        minimumValue={MIN_AMOUNT}
        maximumValue={MAX_AMOUNT}
        step={1000}
        value={amount}
        valueText={shorthandFormatterWithCurrency(amount)}
        onValueChange={setAmount}
      />
      <Box flexDirection="row" justifyContent="space-between">
        <Text
          variant="text12"
          color="lightPlaceHolder"
          {...testID(ids.fund_details_lumpsum_mutual_funds_min_investment_amount)}
        >
          {`₹${MIN_AMOUNT}`}
        </Text>
        <Text
          variant="text12"
          color="lightPlaceHolder"
          {...testID(ids.fund_details_lumpsum_mutual_funds_max_investment_amount)}
        >
          {shorthandFormatterWithCurrency(MAX_AMOUNT)}
        </Text>
      </Box>
      <Box backgroundColor="darkYelloBg" borderRadius="radius12" padding="spacing16">
        {PERIODS.filter(({ field }) => fund[field]).map(({ years, field, title }, index) => {
          const rate = fund[field]!;
          return (
            <Box key={years}>
              {index > 0 && <Separator />}
              <Box flexDirection="row">
                <Text
                  variant="text12M"
                  color="primaryText"
                  flex={1}
                  {...testID(`${ids.fund_details_lumpsum_return_label}_${index}`)}
                >
                  {t(title)}
                </Text>
                <Text
                  variant="text12SB"
                  color={rate > 0 ? 'successTextColor' : 'error'}
                  style={styles.middle}
                  {...testID(`${ids.fund_details_return_lumpsum_percenatage}_${index}`)}
                >
                  {`${rate > 0 ? '+' : ''}${shorthandFormatter(rate, 2)}%`}
                </Text>
                <Text
                  variant="text12SB"
                  color="primaryText"
                  style={styles.last}
                  {...testID(`${ids.fund_details_return_lumpsum_return}_${index}`)}
                >
                  {shorthandFormatterWithCurrency(calculateFv(amount, years, rate))}
                </Text>
              </Box>
            </Box>
          );
        })}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, textAlign: 'center' },
  last: { flex: 1, textAlign: 'right' },
});
