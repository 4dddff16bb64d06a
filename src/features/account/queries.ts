/*
 * Fetches and checks the details that the bank holds for a customer. The path builder serves as
 * the address of the request and is exported so that other code can refer to the same query. The
 * schema describes the nested response, and the exported types are inferred from it, so a field
 * added to the schema appears in the types too.
 */
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { useApiQuery } from '#/core/query/query';
import { array, boolean, type Infer, number, object, string } from '#/core/schema';
import { userPath } from '#/core/user/userPath';

/** The path, and query key, of the customer's own details. */
export const reviewDetailsKey = (userId?: number) => userPath(userId, API_ENDPOINTS.reviewUserDetails);

/**
 * One schema for both the permanent and the correspondence address, which therefore have the same
 * fields.
 */
const Address = object({
  addressLine1: string,
  addressLine2: string,
  addressLine3: string,
  city: string,
  state: string,
  country: string,
  pincode: string,
});
export type Address = Infer<typeof Address>;

/**
 * Kept apart from the large schema because the raw value is turned into an array before this
 * check. Object.values leaves the elements of an array in order and turns { a: x, b: y } into [x,
 * y]; null or undefined gives an empty list.
 */
const Nominees = array(object({ isMfNominee: boolean, nomineeName: string, nomineePercentage: number }));

/** Everything that the bank has on record for an investment account. */
const ReviewInformation = object({
  userBankAccountsDetails: object({
    data: array(object({ accountNumber: string, accountType: string, ifscCode: string, branchName: string })),
  }),
  userPersonalDetails: object({
    data: object({
      PAN: string,
      name: string,
      dateOfBirth: string,
      genderLabel: string,
      contactNumber: string,
      maritalStatusLabel: string,
      fatherName: string,
      motherName: string,
      spouseName: string,
      email: string,
    }),
    metaData: object({
      accountOpening: object({
        maritalStatus: string,
        spouseName: string,
        birthCity: string,
        fatherName: string,
      }),
    }),
  }),
  userProfessionalDetails: object({
    data: object({
      country: string,
      occupation: string,
      sourceOfFunds: string,
      grossAnnualIncome: string,
      addressType: string,
      countryOfTaxResidency: string,
      politicalExposure: string,
      countryOfTaxResidency2Name: string,
      identificationType2Name: string,
      taxIdentificationNumber2: string,
      countryOfTaxResidency3Name: string,
      identificationType3Name: string,
      taxIdentificationNumber3: string,
      countryOfTaxResidency4Name: string,
      identificationType4Name: string,
      taxIdentificationNumber4: string,
    }),
  }),
  userAddress: object({ data: object({ permanentAddress: Address, correspondenceAddress: Address }) }),
  /** An array, or an object whose values are the nominees. */
  userNomineeDetails: (value, missing) => Nominees(Object.values(value ?? {}), missing),
});
export type ReviewInformation = Infer<typeof ReviewInformation>;

/**
 * Passes on a missing user ID as it is, so the path is then up to userPath.
 */
export const useReviewInformation = (userId?: number) =>
  useApiQuery({ path: reviewDetailsKey(userId) }, ReviewInformation);
