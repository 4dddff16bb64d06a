import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import type { BankBalanceData } from '#/features/portfolio/types';

interface BankBalanceErrorProps {
  isBankFetching: boolean;
  bankData?: BankBalanceData;
  onTryAgain: () => void;
}

/** Why nothing can be ordered while the bank account can't be read. */
export function BankBalanceError({ isBankFetching, bankData, onTryAgain }: BankBalanceErrorProps) {
  const { t } = useTranslation();
  const reason = bankData?.ErrorMsg;
  if (!isBankFetching && !reason && typeof bankData?.bankBalance === 'number') return null;
  return (
    <Box backgroundColor="balanceRedBox" borderRadius="radius8" padding="spacing12" aria-live="polite">
      {isBankFetching ? (
        <ActivityIndicator color={colors.balanceRedColor} />
      ) : (
        <Text variant="text12M" color="balanceRedColor">
          {reason || t('common.unable_to_retrive_bank_balance')}{' '}
          {!reason && (
            <Text variant="text12SB" color="primaryBtn" accessibilityRole="button" onPress={onTryAgain}>
              {t('account_postlogin.try_again')}
            </Text>
          )}
        </Text>
      )}
    </Box>
  );
}
