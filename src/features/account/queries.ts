import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';
import { flag, list, number, type Read, record, text } from '#/core/records';
import { userPath } from '#/core/userPath';

/** The record from which the customer's own details are shown. */
export const reviewDetailsKey = (userId?: number) => userPath(userId, API_ENDPOINTS.reviewUserDetails);

const Address = record({
  addressLine1: text,
  addressLine2: text,
  addressLine3: text,
  city: text,
  state: text,
  country: text,
  pincode: text,
});
export type Address = Read<typeof Address>;

const Nominees = list(record({ isMfNominee: flag, nomineeName: text, nomineePercentage: number }));

/** Everything that the bank has written down for an investment account. */
const ReviewInformation = record({
  userBankAccountsDetails: record({
    data: list(record({ accountNumber: text, accountType: text, ifscCode: text, branchName: text })),
  }),
  userPersonalDetails: record({
    data: record({
      PAN: text,
      name: text,
      dateOfBirth: text,
      genderLabel: text,
      contactNumber: text,
      maritalStatusLabel: text,
      fatherName: text,
      motherName: text,
      spouseName: text,
      email: text,
    }),
    metaData: record({
      accountOpening: record({ maritalStatus: text, spouseName: text, birthCity: text, fatherName: text }),
    }),
  }),
  userProfessionalDetails: record({
    data: record({
      country: text,
      occupation: text,
      sourceOfFunds: text,
      grossAnnualIncome: text,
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
  userAddress: record({ data: record({ permanentAddress: Address, correspondenceAddress: Address }) }),
  /** A list, or a record whose values are the nominees. */
  userNomineeDetails: (value, missing) => Nominees(Object.values(value ?? {}), missing),
});
export type ReviewInformation = Read<typeof ReviewInformation>;

export const useReviewInformation = (userId?: number) =>
  useApiQuery({ path: reviewDetailsKey(userId), enabled: Boolean(userId) }, ReviewInformation);
