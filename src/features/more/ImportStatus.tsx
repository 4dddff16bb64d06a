import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { useStore } from '#/core/store';
import { CasStatus, useCasRequestStatus } from '#/features/statementImport/queries';

const UNDER_WAY: (number | undefined)[] = [CasStatus.TRIGGERED, CasStatus.RECEIVED, CasStatus.PROCESSING];

/** Says that the import of the customer's statement is under way. Asked anew at each visit of the tab. */
export function ImportStatus() {
  const { t } = useTranslation();
  const user = useStore(state => state.user);
  const isFocused = useIsFocused();
  const { casRequestStatus, isError, refetch } = useCasRequestStatus(user?.id);
  useEffect(() => {
    if (isFocused && user?.id) refetch();
  }, [isFocused, user]);

  const hasTransactions = casRequestStatus?.isTransactionPresent;
  useEffect(() => {
    if (hasTransactions) useStore.getState().setIsTransactionPresent(true);
  }, [hasTransactions]);

  if (!user?.id || isError || !UNDER_WAY.includes(casRequestStatus?.status)) return null;
  return (
    <Box backgroundColor="pauseStatusColor" borderRadius="radius5" padding="spacing3">
      <Text variant="text10SB" color="pauseStatusText">
        {t('common.in_process')}
      </Text>
    </Box>
  );
}
