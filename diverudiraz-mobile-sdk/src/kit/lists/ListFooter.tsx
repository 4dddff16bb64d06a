import { ActivityIndicator } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useTranslations } from '../../store/hooks';
import { Button } from '../buttons/Button';

interface ListFooterProps {
  hasNext: boolean;
  /** The next page failed to load. */
  hasFailed?: boolean;
  onRetry?: () => void;
}

/** The end of a paginated list: more is loading, the next page has failed, or there is no more. */
export function ListFooter({ hasNext, hasFailed, onRetry }: ListFooterProps) {
  const { loadingMoreTransactions, noMoreTransactions, apiErrorTitle, retry } = useTranslations();
  return (
    <Box alignItems="center" justifyContent="center" gap={12} marginTop={36} marginBottom={20}>
      {hasFailed ? (
        <>
          <Text color="NEUTRAL.600">{apiErrorTitle}</Text>
          <Button label={retry} onPress={onRetry} style={{ width: 140, minHeight: 40 }} />
        </>
      ) : (
        <Box flexDirection="row" alignItems="center" gap={12}>
          {hasNext && <ActivityIndicator aria-hidden size="small" />}
          <Text color="NEUTRAL.600">{hasNext ? loadingMoreTransactions : noMoreTransactions}</Text>
        </Box>
      )}
    </Box>
  );
}
