import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { LabelValue } from '#/components/global/lists/LabelValue';
import { testIds } from '#/components/global/testIds';
import { accountNoMaskedString } from '#/components/global/text/masks';
import { ValueWithDecimal } from '#/components/global/text/ValueWithDecimal';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { dateFormats, depositTitleType, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import { addCurrency, toFixedNumber } from '#/core/money/money';
import { formatTenure } from '../rules';
import { FDDetails, RdDetails } from '../summary';
import { payoutText } from './form';
import { type DepositInCart, termsOf } from './item';
import type { DepositKind } from './kinds';

const ids = testIds.fdFlow;

interface OrderSummaryProps {
  kind: DepositKind;
  deposit: DepositInCart;
  /** The account that the deposit is paid from. */
  accountNumber?: string;
}

/** The deposit that is about to be booked. */
export function OrderSummary({ kind, deposit, accountNumber }: OrderSummaryProps) {
  const { t } = useTranslation();
  const { amount, rate, maturityAmount, maturityDate, tenure, payout, instruction } = termsOf(deposit);
  const values: Record<string, { value: string; key?: string }> = {
    [depositTitleType.Investment]: { value: addCurrency(amount), key: ids.review_order_label2 },
    [depositTitleType.Monthly_Instalment]: { value: addCurrency(amount), key: ids.review_order_label2 },
    [depositTitleType.Debit_Form]: { value: accountNoMaskedString(accountNumber, true) },
    [depositTitleType.Interest_Rate]: {
      value: `${rate}${t('fd.percent_p_a')}`,
      key: ids.review_order_label7,
    },
    [depositTitleType.Tenure]: { value: formatTenure(tenure.year, tenure.month, tenure.day) },
    [depositTitleType.Interest_Payout]: { value: t(payoutText(payout)), key: ids.review_order_label6 },
    [depositTitleType.Maturity_Date]: {
      value: formatDateWithCustomFormat(maturityDate, dateFormats.MMMDDYYYY_SPACE) || HYPHEN_PLACEHOLDER,
      key: ids.review_order_label4,
    },
  };
  return (
    <Box style={styles.card}>
      {(kind === 'RD' ? RdDetails : FDDetails).map(({ label, title }, index) => (
        <Box key={index} style={styles.cell}>
          {title && (
            <LabelValue
              label={t(title)}
              labelTestId={ids.review_order_label1}
              value={
                label === depositTitleType.Maturity_Amount ? (
                  <ValueWithDecimal
                    value={addCurrency(toFixedNumber(maturityAmount, 2))}
                    mainValueTextVariant="text20SB"
                    decimalValueTextVariant="text14SB"
                    testIdKey={ids.review_order_label3}
                  />
                ) : (
                  values[label].value
                )
              }
              valueTestId={values[label]?.key}
            />
          )}
        </Box>
      ))}
      {kind !== 'TD' && (
        <LabelValue
          label={t('fd.maturity_instruction_mod')}
          labelTestId={ids.review_order_label1}
          value={instruction ?? HYPHEN_PLACEHOLDER}
          valueTestId={ids.review_order_label5}
        />
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: spacing.spacing16,
    padding: spacing.spacing16,
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.lightTertiaryPrimary,
  },
  cell: { width: '50%', paddingRight: spacing.spacing8 },
});
