import { useQuery } from '@tanstack/react-query';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { list, needed, record, table, text } from '#/core/records';
import { showErrorToast } from '#/core/toasts';

const path = '/Reporting/BankBranchReporting/fetchStateBankBranchAggregatedByCity';

const Branch = record({ branchName: needed(text), bosCode: needed(text) });

/** The bank's branches in a state, by the names of their cities in small letters. */
export function useBranches(state: string) {
  const { data, isError, refetch } = useQuery({
    queryKey: [path, state],
    queryFn: async () => {
      try {
        return bodyOf(await Api.post(path, { state }), table(list(Branch)));
      } catch (error) {
        showErrorToast(error);
        throw error;
      }
    },
    enabled: state !== '',
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
  });
  return { data, isFailing: isError, tryAgain: refetch };
}
