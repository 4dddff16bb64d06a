import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import { useApiQuery } from '#/core/query/query';
import { array, defaultToEmpty, type Infer, number, object, string } from '#/core/schema';
import type { AccountId } from '#/core/user/account';

const DepositDetailsRecord = object({
  serviceProviderAccountId: string,
  /** Who may make changes: "SINGLE", "EITHER OR SURVIVOR" … */
  mode: string,
  maturityInstruction: string,
  maturityAmount: number,
  interestPayoutFrequency: string,
  /** When a recurring deposit's next instalment is due. */
  installmentDate: string,
});
export type DepositDetailsRecord = Infer<typeof DepositDetailsRecord>;

const path = (...parts: (string | number)[]) => `OrderExecution/DepositDetails/${parts.join('/')}`;

/** Details of all deposits that the list of deposits doesn't have. */
const allDetails = (accountId: AccountId) => ({
  path: path(accountId, API_ENDPOINTS.fetchDepositDetails),
  params: { accountId },
});

export async function fetchDepositDetails(accountId: AccountId) {
  const { path: url, params } = allDetails(accountId);
  return parseResponse(await customerApi.get(url, { params }), array(DepositDetailsRecord));
}

export function useFetchDepositDetails(accountId: AccountId, serviceProviderAccountId: string) {
  const { data, ...status } = useApiQuery(allDetails(accountId), array(DepositDetailsRecord));
  const isThisOne = (details: DepositDetailsRecord) =>
    details.serviceProviderAccountId === serviceProviderAccountId;
  return {
    ...status,
    /** A list, whatever its name says. It is empty until the details have loaded. */
    getDepositDetails: data?.filter(isThisOne) ?? [],
  };
}

export function useFetchDepositNominee(accountId: AccountId, serviceProviderAccountId: string) {
  const { data: depositNomineeData, ...status } = useApiQuery(
    { path: path(accountId, serviceProviderAccountId, API_ENDPOINTS.fetchDepositNominee) },
    defaultToEmpty(object({ name: string })),
  );
  return { ...status, depositNomineeData };
}
