import { ActivityIndicator } from 'react-native';
import { Box } from '../Box';
import { LoadFailed } from '../notices/LoadFailed';
import { colors } from '../theme/colors';

export interface ListEndProps {
  list: {
    isFetchingNextPage: boolean;
    isNextPageFailing: boolean;
    tryAgain: () => void;
  };
}

/** Below the rows of a paged list: the next page is on its way, or couldn't be had. */
export function ListEnd({ list }: ListEndProps) {
  if (!list.isFetchingNextPage && !list.isNextPageFailing) return null;
  return (
    <Box paddingVertical="spacing20" alignItems="center">
      {list.isNextPageFailing ? (
        <LoadFailed isBrief onRetry={list.tryAgain} />
      ) : (
        <ActivityIndicator color={colors.primaryColor} />
      )}
    </Box>
  );
}
