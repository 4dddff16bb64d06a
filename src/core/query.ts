import { notifyManager, useQuery } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';
import { accountIdNotFound } from './account';
import { Api } from './http/Api';
import { bodyOf } from './http/bodyOf';
import { onceRenewed } from './http/onceRenewed';
import { queryClient } from './queryClient';
import type { Reader } from './records';
import { useDataLoadRetryToast } from './useDataLoadRetryToast';

/** Long enough for all parts of a screen that opens to share one call, too short to show old figures. */
export const SHARED_FOR = 5000;
const RETRIES = 3;

export interface ApiQuery {
  /** What the reply is reset by: `queryClient.resetQueries({ queryKey: ['…'] })`. The path, when it has no other name. */
  key?: string;
  path: string;
  params?: object;
  /** The question, where the bank takes it by POST. */
  body?: object;
  /** False: the reply is read at each `refetch` and at no other time. */
  enabled?: boolean | (() => boolean);
  staleTime?: number;
}

/**
 * Where a reply is kept. The path and the question belong to it, so that nobody is ever handed the reply to
 * another customer's question.
 */
export const apiQueryKey = ({ key, path, params, body }: ApiQuery) =>
  [key ?? path, path, params ?? body] as const;

/** False for a question about the account of a customer who has none: the client never sends it. */
export const canBeAsked = ({ path }: ApiQuery) => !path.includes(accountIdNotFound);

export const retryOf = (query: ApiQuery) => (failures: number) => failures < RETRIES && canBeAsked(query);

/**
 * A reply of the bank, read from the cache and from the bank: `useApiQuery({ path }, list(Folio))`. Whatever is not
 * what `read` reads is an error, and is tried again for as long as a screen shows it.
 *
 * `withoutAccount` is what a customer has who has no account yet: `{}` or `[]`. It takes the place of a reply, so
 * that a screen needn't ask whether there is an account.
 */
export function useApiQuery<Reply>(
  query: ApiQuery & { withoutAccount?: NoInfer<Reply> },
  read: Reader<Reply>,
) {
  const { path, params, body, enabled, staleTime = SHARED_FOR } = query;
  const ask = () => (body ? Api.post(path, body) : Api.get(path, { params }));
  const queryKey = apiQueryKey(query);
  const withoutAccount = canBeAsked(query) ? undefined : query.withoutAccount;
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
    queryFn: async () => withoutAccount ?? bodyOf(await onceRenewed(ask), read),
    initialData: withoutAccount,
    enabled,
    staleTime,
    retry: retryOf(query),
  });
  useDataLoadRetryToast(isError && enabled !== false && canBeAsked(query), refetch);
  /** True from the first failure until there is something to show, though further tries are under way. */
  const isFailing = data === undefined && failureCount + errorUpdateCount > 0;
  /** Starts afresh, without the pause between two tries. */
  const tryAgain = () => {
    queryClient.resetQueries({ queryKey, exact: true });
    refetch();
  };
  /** The newest try has failed, whatever there is to show from before. */
  const isOutdated = failureCount > 0;
  const load = { isPending, isLoading, isError, isFailing, isOutdated, isFetching, isPaused };
  return { data, ...load, refetch, tryAgain };
}

const cache = queryClient.getQueryCache();
const missing = () => cache.findAll({ type: 'active', predicate: ({ state }) => state.data === undefined });
const failing = () => missing().filter(({ state }) => state.fetchFailureCount + state.errorUpdateCount > 0);

/** Asks at once for all that the screens in sight wait for in vain. */
export function tryAllAgain() {
  for (const { queryKey } of failing()) queryClient.resetQueries({ queryKey, exact: true });
}

/** How it stands with all that the screens in sight wait for. */
export const useAllAwaited = () =>
  useSyncExternalStore(
    tell => cache.subscribe(notifyManager.batchCalls(tell)),
    () => {
      if (failing().length > 0) return 'failing';
      return missing().some(({ state }) => state.fetchStatus !== 'idle') ? 'loading' : 'there';
    },
  );
