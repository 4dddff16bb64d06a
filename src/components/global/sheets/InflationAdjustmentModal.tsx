import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { defaultInflationRate, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { calculateInvestment } from '#/core/money/futureValue';
import { customCurrencyFormatter } from '#/core/money/money';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { ClickableText } from '../buttons/ClickableText';
import { Separator } from '../layout/separators';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';
import { colors } from '../theme/colors';
import { scale } from '../theme/scale';
import { borderRadii } from '../theme/spacing';
import { SwipeableModal } from './SwipeableModal';

const ids = testIds.goalPlanningFlow;
const RATES = ['5', '6', '7', '8', '9'];
/** The two options: the target with inflation, or as it was typed. */
const ADJUSTED = 0;
const AS_TYPED = 1;

interface InflationAdjustmentModalProps {
  isVisible: boolean;
  /** As typed. Commas are allowed. */
  targetAmount: string;
  targetMonth: number | string;
  /** The rate that is selected at each opening. */
  selectedRate?: string;
  setInflationAmount: (amount?: string) => void;
  onClose: (choice: typeof ADJUSTED | typeof AS_TYPED, rate: number) => void;
}

/** Shows what a goal will cost when prices rise. The customer chooses the rate. */
export function InflationAdjustmentModal({
  isVisible,
  targetAmount,
  targetMonth,
  selectedRate,
  setInflationAmount,
  onClose,
}: InflationAdjustmentModalProps) {
  const { t } = useTranslation();
  const [rate, setRate] = useState(defaultInflationRate);
  useEffect(() => {
    if (isVisible && selectedRate) setRate(selectedRate);
  }, [isVisible, selectedRate]);

  const adjusted = calculateInvestment(targetAmount, targetMonth, rate);
  const confirmAdjusted = () => {
    setInflationAmount(adjusted);
    onClose(ADJUSTED, Number(rate));
  };
  return (
    <SwipeableModal isVisible={isVisible} alignItems="flex-start">
      <Text accessibilityRole="header" variant="text18SB" {...testID(ids.inflation_adjustment)}>
        {t('common.inflation_adjustment')}
      </Text>
      <Box width="100%" marginTop="spacing20" {...testID(ids.assume_inflation_rate)}>
        <Text variant="text14">{t('common.assumed_inflation_rate')}</Text>
        <Box
          accessibilityRole="radiogroup"
          flexDirection="row"
          justifyContent="space-between"
          marginTop="spacing12"
        >
          {RATES.map(each => (
            <RateChip key={each} rate={each} isSelected={each === rate} onPress={() => setRate(each)} />
          ))}
        </Box>
      </Box>
      <Separator marginVertical="spacing20" />
      <AmountRow
        variants={['text14M', 'text16SB']}
        label={t('common.inflation_adjusted_amount')}
        labelId={ids.assume_inflation_amount_label}
        amount={adjusted}
        amountId={ids.assume_inflation_amount_value}
      />
      <AmountRow
        variants={['text14', 'text14']}
        label={t('common.original_amount')}
        labelId={ids.original_amount_label}
        amount={targetAmount}
        amountId={ids.original_amount_value}
      />
      <Button
        label={t('goal.use_inflation_adjusted_amount')}
        disabled={!adjusted}
        onPress={confirmAdjusted}
        style={styles.button}
      />
      <ClickableText
        variant="text16SB"
        color="primaryColor"
        textAlign="center"
        containerStyle={styles.link}
        onPress={() => onClose(AS_TYPED, Number(rate))}
        {...testID(ids.use_original_amount)}
      >
        {t('common.use_original_amount')}
      </ClickableText>
    </SwipeableModal>
  );
}

function RateChip({ rate, isSelected, onPress }: { rate: string; isSelected: boolean; onPress: () => void }) {
  const id = ids.assume_inflation_rate_percentage + rate;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      hitSlop={styles.reach}
      onPress={onPress}
      style={[styles.chip, isSelected && styles.selected]}
      {...testID(`${id}_btn`)}
    >
      <Text variant="text14" textAlign="center" color={isSelected ? 'whiteText' : 'greyText'} {...testID(id)}>
        {rate}%
      </Text>
    </TouchableOpacity>
  );
}

interface AmountRowProps {
  variants: ['text14M' | 'text14', 'text16SB' | 'text14'];
  label: string;
  labelId: string;
  amount?: string;
  amountId: string;
}

function AmountRow({
  variants: [labelVariant, amountVariant],
  label,
  labelId,
  amount,
  amountId,
}: AmountRowProps) {
  return (
    <Box width="100%" flexDirection="row" justifyContent="space-between" alignItems="center" gap={12}>
      <Text variant={labelVariant} flexShrink={1} marginVertical="spacing4" {...testID(labelId)}>
        {label}
      </Text>
      <Text variant={amountVariant} {...testID(`${amountId}${amount ?? ''}`)}>
        {amount ? customCurrencyFormatter(amount) : HYPHEN_PLACEHOLDER}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  chip: {
    minWidth: scale(60),
    paddingVertical: scale(7),
    borderWidth: 1,
    borderColor: colors.inactiveBorder,
    borderRadius: borderRadii.rates,
    backgroundColor: colors.whiteText,
  },
  selected: { backgroundColor: colors.primaryColor },
  reach: { top: 6, bottom: 6 },
  button: { width: '100%', marginTop: 24 },
  link: { alignSelf: 'center', marginTop: 16 },
});
