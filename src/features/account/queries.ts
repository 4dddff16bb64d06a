import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';
import { flag, list, number, type Read, record, text } from '#/core/records';

/** The record from which the customer's own details are shown. */
export const reviewDetailsKey = (userId?: number) =>
  `UserManagement/AppUser/${userId}/${API_ENDPOINTS.reviewUserDetails}`;

/** Everything that the bank has written down for an investment account. */
const ReviewInformation = record({
  userBankAccountsDetails: record({
    data: list(record({ accountNumber: text, accountType: text, branchName: text })),
  }),
  userPersonalDetails: record({
    metaData: record({
      accountOpening: record({ maritalStatus: text, spouseName: text, birthCity: text, fatherName: text }),
    }),
  }),
  userProfessionalDetails: record({
    data: record({
      country: text,
      occupation: text,
      sourceOfFunds: text,
      addressType: text,
      countryOfTaxResidency: text,
      politicalExposure: text,
      countryOfTaxResidency2Name: text,
      identificationType2Name: text,
      taxIdentificationNumber2: text,
      countryOfTaxResidency3Name: text,
      identificationType3Name: text,
      taxIdentificationNumber3: text,
      countryOfTaxResidency4Name: text,
      identificationType4Name: text,
      taxIdentificationNumber4: text,
    }),
  }),
  userNomineeDetails: list(record({ isMfNominee: flag, nomineeName: text, nomineePercentage: number })),
});
export type ReviewInformation = Read<typeof ReviewInformation>;

export const useReviewInformation = (userId?: number) =>
  useApiQuery({ path: reviewDetailsKey(userId), enabled: Boolean(userId) }, ReviewInformation);
