import { useQuery } from '@tanstack/react-query';
import { Api } from './http/Api';
import { bodyOf, type Settled } from './http/bodyOf';
import { accountIdNotFound } from './portfolio';
import { queryClient } from './queryClient';

/** Long enough for all parts of a screen that opens to share one call, too short to show old figures. */
const SHARED_FOR = 5000;
const RETRIES = 3;

interface ApiQuery {
  /** What the reply is reset by: `queryClient.resetQueries({ queryKey: ['…'] })`. The path, when it has no other name. */
  key?: string;
  path: string;
  params?: object;
  enabled?: boolean | (() => boolean);
  staleTime?: number;
}

/**
 * Where a reply is kept. The path and the parameters belong to it, so that nobody is ever handed the reply to
 * another customer's question.
 */
export const apiQueryKey = ({ key, path, params }: ApiQuery) => [key ?? path, path, params] as const;

/**
 * A reply of the bank, read from the cache and from the bank. Whatever is not a true reply is an error; for a list,
 * `read` is `listOf`.
 */
export function useApiQuery<Reply>(query: ApiQuery, read: (reply: Settled<Reply>) => Reply = bodyOf) {
  const { path, params, enabled, staleTime = SHARED_FOR } = query;
  const queryKey = apiQueryKey(query);
  const {
    data,
    isPending,
    isLoading,
    isError,
    isFetching,
    isPaused,
    failureCount,
    errorUpdateCount,
    refetch,
  } = useQuery({
    queryKey,
    queryFn: async () => read(await Api.get<Reply>(path, { params })),
    enabled,
    staleTime,
    // Without an account the call is never sent, however often it is tried.
    retry: failures => failures < RETRIES && !path.includes(accountIdNotFound),
  });
  /** True from the first failure until there is something to show, though further tries are under way. */
  const isFailing = data === undefined && failureCount + errorUpdateCount > 0;
  /** Starts afresh, without the pause between two tries. */
  const tryAgain = () => {
    queryClient.resetQueries({ queryKey, exact: true });
    refetch();
  };
  return { data, isPending, isLoading, isError, isFailing, isFetching, isPaused, refetch, tryAgain };
}
