import { useQuery } from '@tanstack/react-query';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { list, needed, record, table, text } from '#/core/records';
import { failAloud } from '#/core/toasts';

const path = '/Reporting/BankBranchReporting/fetchStateBankBranchAggregatedByCity';

const Branch = record({ branchName: needed(text), bosCode: needed(text) });

const fetchBranches = async (state: string) => bodyOf(await Api.post(path, { state }), table(list(Branch)));

/** The bank's branches in a state, by the names of their cities in small letters. */
export function useBranches(state: string) {
  const { data, isError, refetch } = useQuery({
    queryKey: [path, state],
    queryFn: () => fetchBranches(state).catch(failAloud),
    enabled: state !== '',
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
  });
  return { data, isFailing: isError, tryAgain: refetch };
}
