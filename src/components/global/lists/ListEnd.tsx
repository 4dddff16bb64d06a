import { Box } from '../Box';
import { LoadFailed } from '../notices/LoadFailed';
import { Spinner } from '../notices/Spinner';

export interface ListEndProps {
  list: {
    isFetchingNextPage: boolean;
    isNextPageFailing: boolean;
    tryAgain: () => void;
  };
}

/** The end of a paged list: says that the next page is loading, or couldn't be loaded. */
export function ListEnd({ list }: ListEndProps) {
  if (!list.isFetchingNextPage && !list.isNextPageFailing) return null;
  return (
    <Box paddingVertical="spacing20" alignItems="center">
      {list.isNextPageFailing ? <LoadFailed isBrief onRetry={list.tryAgain} /> : <Spinner />}
    </Box>
  );
}
