import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { useFetchBankBalance } from '#/bank/portfolio/queries';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { scale } from '#/components/global/theme/scale';
import { addCurrency, getAfterDecimalValue, removeDecimal, toFixedNumber } from '#/core/money/money';
import { useAccountId } from '#/core/user/account';
import { DepositBalanceStrip } from './DepositBalanceStrip';
import { amountAtMaturity, type DepositForm } from './form';
import { DEPOSIT_KINDS } from './kinds';
import { dropQuotes, rateOf, type useQuote } from './quote';

interface FooterBlockProps {
  form: DepositForm;
  quote: ReturnType<typeof useQuote>;
  balance: ReturnType<typeof useFetchBankBalance>;
  mayContinue: boolean;
  isAdding: boolean;
  onContinue: () => void;
}

/** The balance, the amount at maturity, and the button to continue. */
export function FooterBlock({ form, quote, balance, mayContinue, isAdding, onContinue }: FooterBlockProps) {
  const { t } = useTranslation();
  const accountId = useAccountId();
  const { keys } = DEPOSIT_KINDS[form.kind];
  const { data, isError } = quote;
  const maturityAmount = data && addCurrency(toFixedNumber(amountAtMaturity(form, data), 2));
  return (
    <>
      <DepositBalanceStrip balance={balance} testIdKey={keys.balance} />
      <Box style={styles.maturity}>
        {maturityAmount && (
          <>
            <Text variant="text12" color="greyText" {...testID(keys.maturityTitle)}>
              {t('fd.on_maturity_you_will_recieve')}
            </Text>
            <Box flexDirection="row" flexWrap="wrap" alignItems="baseline" gap={scale(4)}>
              <Text variant="text20SB" color="primaryText" {...testID(keys.maturityAmount)}>
                {removeDecimal(maturityAmount)}
                <Text variant="text14SB" color="primaryText">
                  {getAfterDecimalValue(maturityAmount)}
                </Text>
              </Text>
              <Text variant="text14" color="greyText" {...testID(keys.rate)}>
                {t('fd.interest_rate_format', { interestRate: rateOf(data) })}
              </Text>
            </Box>
          </>
        )}
        {isError && (
          <>
            <Text variant="text12" color="greyText">
              {t('account_postlogin.oh_no_somethings_went_wrong')}
            </Text>
            <ClickableText variant="text14SB" color="primaryColor" onPress={() => dropQuotes(accountId)}>
              {t('account_postlogin.try_again')}
            </ClickableText>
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

// Keeps its height, so that the form above doesn't jump when a quote comes or goes.
const styles = StyleSheet.create({ maturity: { minHeight: scale(48) } });
