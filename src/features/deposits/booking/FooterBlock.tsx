import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { scale } from '#/components/global/theme/scale';
import { addCurrency, getAfterDecimalValue, removeDecimal, toFixedNumber } from '#/core/money';
import type { useFetchBankBalance } from '#/features/reporting/queries';
import { BalanceStrip } from './BalanceStrip';
import { type DepositKind, KINDS } from './kinds';
import { type DepositSimulationResult, maturityAmountOf, rateOf } from './quote';

interface FooterBlockProps {
  kind: DepositKind;
  quote?: DepositSimulationResult;
  balance: ReturnType<typeof useFetchBankBalance>;
  mayContinue: boolean;
  isAdding: boolean;
  onContinue: () => void;
}

/** What there is to deposit, what becomes of it, and the way on. */
export function FooterBlock({ kind, quote, balance, mayContinue, isAdding, onContinue }: FooterBlockProps) {
  const { t } = useTranslation();
  const { keys } = KINDS[kind];
  const maturityAmount = quote && addCurrency(toFixedNumber(maturityAmountOf(quote), 2));
  return (
    <>
      <BalanceStrip balance={balance} testIdKey={keys.balance} />
      <Box style={styles.maturity}>
        {maturityAmount && (
          <>
            <Text variant="text12" color="greyText" {...testID(keys.maturityTitle)}>
              {t('fd.on_maturity_you_will_recieve')}
            </Text>
            <Text variant="text20SB" color="primaryText" {...testID(keys.maturityAmount)}>
              {removeDecimal(maturityAmount)}
              <Text variant="text14SB" color="primaryText">
                {getAfterDecimalValue(maturityAmount)}
              </Text>
              <Text variant="text14" color="greyText" {...testID(keys.rate)}>
                {` ${t('fd.interest_rate_format', { interestRate: rateOf(quote) })}`}
              </Text>
            </Text>
          </>
        )}
      </Box>
      <Button
        size="large"
        label={t('common.continue')}
        disabled={!mayContinue}
        isLoading={isAdding}
        onPress={onContinue}
        buttonKey={keys.button}
      />
    </>
  );
}

// The form above doesn't jump when a quote comes or goes.
const styles = StyleSheet.create({ maturity: { minHeight: scale(46) } });
