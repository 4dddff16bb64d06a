import { RefusedError } from '#/core/errors';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import { useApiQuery } from '#/core/query/query';
import { queryClient } from '#/core/query/queryClient';
import { boolean, type Infer, number, object, string } from '#/core/schema';
import { userPath } from '#/core/user/userPath';

/** The details that the bank already has, by the names in its replies. */
export const ProfessionalDetailsRecord = object({
  maritalStatusId: number,
  spouseName: string,
  birthCity: string,
  countryId: number,
  occupationId: number,
  sourceOfFundsId: number,
  grossAnnualIncomeId: number,
  fatherName: string,
  addressTypeId: number,
});
export type ProfessionalDetailsRecord = Infer<typeof ProfessionalDetailsRecord>;

/** The same details, by the names in requests. */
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

const pathOfDetails = (userId?: number) => userPath(userId, API_ENDPOINTS.fetchProfessionalDetails);

export const useFetchProfessionalDetails = (userId?: number) =>
  useApiQuery({ path: pathOfDetails(userId) }, object({ data: ProfessionalDetailsRecord }));

export async function updateProfessionalDetails(
  userId: number,
  details: ProfessionalDetailsForm & { addressType?: string },
) {
  const path = userPath(userId, API_ENDPOINTS.updateProfessionalDetails);
  const reply = await customerApi.put(path, details);
  // The bank's own spelling.
  const { sucess } = parseResponse(reply, object({ sucess: boolean }));
  if (!sucess) throw new RefusedError('common.errors.general_error');
  // If the form opens again, it mustn't begin with the old details: the customer would send them back. A reset would
  // also replace the form with a spinner while the next page slides in.
  queryClient.removeQueries({ queryKey: [pathOfDetails(userId)] });
}
