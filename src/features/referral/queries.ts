import { useApiQuery } from '#/core/query';
import { list, needed, record, table, text } from '#/core/records';

const path = '/Reporting/BankBranchReporting/fetchStateBankBranchAggregatedByCity';

const Branch = record({ branchName: needed(text), bosCode: needed(text) });

/** The bank's branches in a state, by the names of their cities in small letters. */
export const useBranches = (state: string) =>
  useApiQuery(
    { path, body: { state }, enabled: state !== '', staleTime: Number.POSITIVE_INFINITY },
    table(list(Branch)),
  );
