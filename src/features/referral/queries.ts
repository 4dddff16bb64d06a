import { useApiQuery } from '#/core/query/query';
import { array, dictionary, object, required, string } from '#/core/schema';

const path = '/Reporting/BankBranchReporting/fetchStateBankBranchAggregatedByCity';

const Branch = object({ branchName: required(string), bosCode: required(string) });

/** The bank's branches in a state, by the names of their cities in lower case. */
export const useBranches = (state: string) =>
  useApiQuery(
    { path, body: { state }, enabled: state !== '', staleTime: Number.POSITIVE_INFINITY },
    dictionary(array(Branch)),
  );
