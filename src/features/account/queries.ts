import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';

/** The record from which the customer's own details are shown. */
export const reviewDetailsKey = (userId?: number) =>
  `UserManagement/AppUser/${userId}/${API_ENDPOINTS.reviewUserDetails}`;

type Residency<Place extends number> = {
  [Field in
    | `countryOfTaxResidency${Place}Name`
    | `identificationType${Place}Name`
    | `taxIdentificationNumber${Place}`]?: string;
};

/** Everything that the bank has written down for an investment account. */
export interface ReviewInformation {
  userBankAccountsDetails?: {
    data?: { accountNumber?: string; accountType?: string; branchName?: string }[];
  };
  userPersonalDetails?: {
    metaData?: {
      accountOpening?: {
        maritalStatus?: string;
        spouseName?: string;
        birthCity?: string;
        fatherName?: string;
      };
    };
  };
  userProfessionalDetails?: {
    data?: {
      country?: string;
      occupation?: string;
      sourceOfFunds?: string;
      addressType?: string;
      countryOfTaxResidency?: string;
      politicalExposure?: string;
    } & Residency<2> &
      Residency<3> &
      Residency<4>;
  };
  userNomineeDetails?: { isMfNominee?: boolean; nomineeName?: string; nomineePercentage?: number }[];
}

export const useReviewInformation = (userId?: number) =>
  useApiQuery<ReviewInformation>({ path: reviewDetailsKey(userId), enabled: Boolean(userId) });
