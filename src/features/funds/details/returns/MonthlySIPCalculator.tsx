import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet } from 'react-native';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { AmountField } from '#/components/global/fields/AmountField';
import { RangeSlider } from '#/components/global/fields/RangeSlider';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { DEFAULT_MAX_AMOUNT_DIY, DEFAULT_MIN_AMOUNT } from '#/core/constants';
import { calculateFutureValue } from '#/core/money/futureValue';
import { customCurrencyFormatter } from '#/core/money/money';
import { vibrateBriefly } from '#/platform/vibration';
import { getColor, pastYearlyReturn } from '../../figures';

const ids = testIds.fundDetailsFlow.return_cal;

/** In years. */
const MAX_YEARS = 30;

/** What a monthly instalment would have grown to by now. */
export function MonthlySIPCalculator({ fund }: { fund: FundDetailData }) {
  const { t } = useTranslation();
  const [amount, setAmount] = useState(5000);
  const [isEdited, setIsEdited] = useState(false);
  const [years, setYears] = useState(5);
  const min = fund.mutualFundsMinSIPAmount || DEFAULT_MIN_AMOUNT;
  const max = fund.mutualFundsMaxSIPAmount || DEFAULT_MAX_AMOUNT_DIY;
  const isOutOfRange = isEdited && (amount < min || amount > max);
  const interestRate = pastYearlyReturn(fund);
  const duration = t(years > 1 ? 'fund_details.number_years' : 'fund_details.oner_year', { number: years });

  const edit = (next: number) => {
    setAmount(next);
    setIsEdited(true);
  };
  const slide = (next: number) => {
    if (next === years) return;
    setYears(next);
    vibrateBriefly();
  };
  return (
    <Box gap={16}>
      <AmountField
        label={t('fund_details.monthly_sip_amount')}
        testId={ids.fund_details_monthly_sip_amount}
        messageTestId={ids.fund_detail_goal_min_goal_amount}
        value={amount}
        onChange={edit}
        hint={t('goal.min_goal_amount', { minValue: customCurrencyFormatter(min) })}
        error={
          isOutOfRange
            ? t('fund_details.min_max_sip_validation_error', {
                min_max_limit: `${customCurrencyFormatter(min)} - ${customCurrencyFormatter(max)}`,
              })
            : undefined
        }
      />
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Text variant="text14" color="darkGrayText" {...testID(ids.fund_details_investment_duration)}>
          {t('fund_details.investment_duration')}
        </Text>
        <Text variant="text16SB" color="primaryText" {...testID(ids.fund_details_number_years)}>
          {duration}
        </Text>
      </Box>
      <Box>
        <RangeSlider
          color="primary"
          maximumTrackTintColor={colors.inActiveSliderColor}
          accessibilityLabel={t('fund_details.investment_duration')}
          minimumValue={1}
          maximumValue={MAX_YEARS}
          step={1}
          value={years}
          valueText={duration}
          onSlidingStart={Keyboard.dismiss}
          onValueChange={slide}
        />
        <Box style={styles.marks}>
          {Array.from({ length: MAX_YEARS }, (_, index) => (
            <Box key={index} style={[styles.mark, index < years && styles.reached]} />
          ))}
        </Box>
      </Box>
      {isOutOfRange ? (
        <Box backgroundColor="errorBackgroundColor" style={styles.result}>
          <Text variant="text12Bold" color="error" textAlign="center">
            {t('fund_details.min_max_sip_validation_error_for_future_value')}
          </Text>
        </Box>
      ) : (
        <Box backgroundColor="activeStatusColor" style={styles.result}>
          <Text variant="text20B" color="primaryText" {...testID(ids.fund_details_annualized_ammount)}>
            {customCurrencyFormatter(calculateFutureValue(amount, years, interestRate))}
          </Text>
          <Text
            variant="text12"
            color={getColor(interestRate)}
            {...testID(ids.fund_details_annualized_return)}
          >
            <Text variant="text12Bold" {...testID(ids.fund_details_annualized_interestRate)}>
              {t('fund_details.annualized_interestRate', { interestRate })}
            </Text>
            {` ${t('fund_details.annualized_return')}`}
          </Text>
        </Box>
      )}
      <Box alignItems="center">
        <Text
          variant="text16Bold"
          color="primaryText"
          {...testID(ids.fund_details_invested_across_years_amount)}
        >
          {customCurrencyFormatter(amount * years * 12)}
        </Text>
        <Text variant="text12" color="greyText" {...testID(ids.fund_details_invested_across_years)}>
          {t(years > 1 ? 'fund_details.invested_across_years' : 'fund_details.invested_for_one_year', {
            number: years,
          })}
        </Text>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  // Aligned with the middle of the slider's thumb at both ends.
  marks: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 2, paddingHorizontal: 9 },
  mark: { width: 2, height: 8, borderRadius: 1, backgroundColor: colors.infoBackgroundColor },
  reached: { backgroundColor: colors.primaryColor },
  result: { alignItems: 'center', padding: spacing.spacing16, borderRadius: borderRadii.radius8 },
});
