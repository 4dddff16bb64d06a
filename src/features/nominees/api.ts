import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { flag, list, type Read, record } from '#/core/records';

export const InvestorNominee = record({ isMfNominee: flag, isNomineeUpdated: flag });
export type InvestorNominee = Read<typeof InvestorNominee>;

/** The nominees of the investment account, or those that a deposit can have. */
export async function getNomineeDetails(accountId: number, isOnboardedNominee: boolean) {
  const path = `/UserManagement/Account/${accountId}/${API_ENDPOINTS.fetchNomineeDetails}`;
  return bodyOf(await Api.get(path, { params: { isOnboardedNominee } }), list(InvestorNominee));
}
