import { ActivityIndicator } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import type { BankBalanceData } from '#/features/reporting/types';

interface BankBalanceErrorProps {
  isBankFetching: boolean;
  bankData?: BankBalanceData;
}

/** Why nothing can be ordered while the bank account can't be read. */
export const BankBalanceError = ({ isBankFetching, bankData }: BankBalanceErrorProps) =>
  (isBankFetching || bankData?.ErrorMsg) && (
    <Box backgroundColor="balanceRedBox" borderRadius="radius8" padding="spacing12" aria-live="polite">
      {isBankFetching ? (
        <ActivityIndicator color={colors.balanceRedColor} />
      ) : (
        <Text variant="text12M" color="balanceRedColor">
          {bankData?.ErrorMsg}
        </Text>
      )}
    </Box>
  );
