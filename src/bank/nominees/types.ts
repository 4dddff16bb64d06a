import {
  array,
  boolean,
  type Infer,
  identifier,
  number,
  object,
  required,
  string,
  withDefault,
} from '#/core/schema';

const address = {
  addressLine1: string,
  addressLine2: string,
  /** The locality or town. */
  addressLine3: string,
  city: string,
  pincode: string,
  stateId: number,
};

export const PostalAddress = object(address);
export type PostalAddress = Infer<typeof PostalAddress>;

/** The bank's record of a nominee: somebody who inherits from the customer. */
export const InvestorNominee = object({
  nomineeId: required(identifier),
  nomineeAppUserId: identifier,
  name: string,
  relationshipId: number,
  relationshipName: string,
  dateOfBirth: string,
  /** 1 an adult, 2 a minor. */
  investorTypeId: number,
  /** The share of the holdings, in per cent. Only the bank's own records may have fractions. */
  percentage: number,
  email: string,
  /** Absent until it has been entered. */
  isIndianResident: boolean,
  /** 1 passport, 3 PAN, 5 driving licence, 6 Aadhaar. */
  nomineeIdType: number,
  /** For an Aadhaar number, only the last four digits. */
  nomineeIdNumber: string,
  nomineeAddress: object({ ...address, contactNumber: string }),
  guardianName: string,
  guardianRelationship: number,
  guardianPanCardNumber: string,
  guardianAddress: PostalAddress,
  isMfNominee: boolean,
  /** False while details are missing that have become mandatory. */
  isNomineeUpdated: boolean,
  isSyncedViaBank: boolean,
  /** Chosen for the account. */
  isSelected: boolean,
});
export type InvestorNominee = Infer<typeof InvestorNominee>;

export const InvestorNominees = withDefault([], array(InvestorNominee));

/** A nominee for a deposit. One who was entered in its form has no ids yet. */
export type DepositNominee = Partial<InvestorNominee>;

/** A nominee in the format that the bank expects, where the share has another name. */
export type NomineeToSend = Omit<DepositNominee, 'percentage'> & { nomineePercentage: number };
