import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { BankBalanceData } from '#/bank/portfolio/types';
import { Spinner } from '#/components/global/notices/Spinner';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { LiveRegion } from '#/components/LiveRegion';
import { useTranslateIfKey } from '#/core/i18n/i18n';

interface BankBalanceErrorProps {
  isBankFetching: boolean;
  bankData?: BankBalanceData;
  onTryAgain: () => void;
}

/** Says that orders aren't possible while the bank account can't be read. */
export function BankBalanceError({ isBankFetching, bankData, onTryAgain }: BankBalanceErrorProps) {
  const { t } = useTranslation();
  const translateIfKey = useTranslateIfKey();
  const reason = bankData?.ErrorMsg;
  if (!isBankFetching && !reason && typeof bankData?.bankBalance === 'number') return null;
  const text = translateIfKey(reason || 'common.unable_to_retrive_bank_balance');
  return (
    <LiveRegion announcement={isBankFetching ? undefined : text} style={styles.box}>
      {isBankFetching ? (
        <Spinner color={colors.balanceRedColor} />
      ) : (
        <Text variant="text12M" color="balanceRedColor">
          {text}{' '}
          {!reason && (
            <Text variant="text12SB" color="primaryBtn" onPress={onTryAgain}>
              {t('account_postlogin.try_again')}
            </Text>
          )}
        </Text>
      )}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: spacing.spacing12,
    borderRadius: borderRadii.radius8,
    backgroundColor: colors.balanceRedBox,
  },
});
