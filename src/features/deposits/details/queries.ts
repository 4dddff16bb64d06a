import type { AccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { useApiQuery } from '#/core/query';
import { list, number, orEmpty, type Read, record, text } from '#/core/records';

const DepositDetailsRecord = record({
  serviceProviderAccountId: text,
  /** Who may make changes: "SINGLE", "EITHER OR SURVIVOR" … */
  mode: text,
  maturityInstruction: text,
  maturityAmount: number,
  interestPayoutFrequency: text,
  /** When a recurring deposit takes its next instalment. */
  installmentDate: text,
});
export type DepositDetailsRecord = Read<typeof DepositDetailsRecord>;

const path = (...parts: (string | number)[]) => `OrderExecution/DepositDetails/${parts.join('/')}`;

/** Details of all deposits that the list of deposits doesn't have. */
const allDetails = (accountId: AccountId) => ({
  path: path(accountId, API_ENDPOINTS.fetchDepositDetails),
  params: { accountId },
});

export async function fetchDepositDetails(accountId: AccountId) {
  const { path: url, params } = allDetails(accountId);
  return bodyOf(await Api.get(url, { params }), list(DepositDetailsRecord));
}

export function useFetchDepositDetails(accountId: AccountId, serviceProviderAccountId: string) {
  const { data, ...status } = useApiQuery(allDetails(accountId), list(DepositDetailsRecord));
  const isThisOne = (details: DepositDetailsRecord) =>
    details.serviceProviderAccountId === serviceProviderAccountId;
  return { ...status, getDepositDetails: data?.filter(isThisOne) ?? [] };
}

export function useFetchDepositNominee(accountId: AccountId, serviceProviderAccountId: string) {
  const { data: depositNomineeData, ...status } = useApiQuery(
    { path: path(accountId, serviceProviderAccountId, API_ENDPOINTS.fetchDepositNominee) },
    orEmpty(record({ name: text })),
  );
  return { ...status, depositNomineeData };
}
