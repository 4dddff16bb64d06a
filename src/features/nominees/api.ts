import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';

export interface InvestorNominee {
  isMfNominee?: boolean;
  isNomineeUpdated?: boolean;
}

/** The nominees of the investment account, or those that a deposit can have. */
export async function getNomineeDetails(accountId: number, isOnboardedNominee: boolean) {
  const path = `/UserManagement/Account/${accountId}/${API_ENDPOINTS.fetchNomineeDetails}`;
  return bodyOf(await Api.get<InvestorNominee[]>(path, { params: { isOnboardedNominee } }));
}
