import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf, NoAnswer } from '#/core/http/bodyOf';
import { useApiQuery } from '#/core/query';

const userPath = (userId: number | undefined, endpoint: string) =>
  `/UserManagement/AppUser/${userId}/${endpoint}`;

/** What the bank knows already, under the names by which it hands it out. */
export interface ProfessionalDetailsRecord {
  maritalStatusId?: number;
  spouseName?: string;
  birthCity?: string;
  countryId?: number;
  occupationId?: number;
  sourceOfFundsId?: number;
  grossAnnualIncomeId?: number;
  fatherName?: string;
  addressTypeId?: number;
}

/** The same, under the names by which it takes it. */
export interface ProfessionalDetailsForm {
  maritalStatus?: number;
  spouseName: string;
  birthCity: string;
  country?: number;
  occupation?: number;
  sourceOfFunds?: number;
  grossAnnualIncome?: number;
  fatherName: string;
  addressTypeId?: number;
}

export const useFetchProfessionalDetails = (userId?: number) =>
  useApiQuery<{ data?: ProfessionalDetailsRecord }>({
    path: userPath(userId, API_ENDPOINTS.fetchProfessionalDetails),
    enabled: Boolean(userId),
  });

export async function updateProfessionalDetails(
  userId: number,
  details: ProfessionalDetailsForm & { addressType?: string },
) {
  const path = userPath(userId, API_ENDPOINTS.updateProfessionalDetails);
  const reply = await Api.put<{ sucess?: boolean }>(path, details);
  if (!bodyOf(reply).sucess) throw new NoAnswer(reply);
}
