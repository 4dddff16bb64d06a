import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { useStore } from '#/core/store';
import { isImportInProgress, useCasRequestStatus } from '#/features/statementImport/queries';

/** Says that a statement is being imported. It is checked on each visit to the tab. */
export function ImportStatus() {
  const { t } = useTranslation();
  const user = useStore(state => state.user);
  const isFocused = useIsFocused();
  const { casRequestStatus, isError, refetch } = useCasRequestStatus(user?.id);
  useEffect(() => {
    if (isFocused && user?.id) refetch();
  }, [isFocused, user, refetch]);

  const hasTransactions = casRequestStatus?.isTransactionPresent;
  useEffect(() => {
    if (hasTransactions) useStore.getState().setIsTransactionPresent(true);
  }, [hasTransactions]);

  if (!user?.id || isError || !isImportInProgress(casRequestStatus)) return null;
  return (
    <Box backgroundColor="pauseStatusColor" borderRadius="radius5" padding="spacing3">
      <Text variant="text10SB" color="warning_800">
        {t('common.in_process')}
      </Text>
    </Box>
  );
}
