import { absentAs, flag, identifier, list, needed, number, type Read, record, text } from '#/core/records';

const address = {
  addressLine1: text,
  addressLine2: text,
  /** The locality or town. */
  addressLine3: text,
  city: text,
  pincode: text,
  stateId: number,
};

export const PostalAddress = record(address);
export type PostalAddress = Read<typeof PostalAddress>;

/** Somebody who inherits from the customer, as the bank has them on record. */
export const InvestorNominee = record({
  nomineeId: needed(identifier),
  nomineeAppUserId: identifier,
  name: text,
  relationshipId: number,
  relationshipName: text,
  dateOfBirth: text,
  /** 1 an adult, 2 a minor. */
  investorTypeId: number,
  /** The share of the holdings, in whole per cent. */
  percentage: number,
  email: text,
  /** Absent until somebody has said. */
  isIndianResident: flag,
  /** 1 passport, 3 PAN, 5 driving licence, 6 Aadhaar. */
  nomineeIdType: number,
  /** Of an Aadhaar number only the last four digits. */
  nomineeIdNumber: text,
  nomineeAddress: record({ ...address, contactNumber: text }),
  guardianName: text,
  guardianRelationship: number,
  guardianPanCardNumber: text,
  guardianAddress: PostalAddress,
  isMfNominee: flag,
  /** False while details are missing that have become mandatory. */
  isNomineeUpdated: flag,
  isSyncedViaBank: flag,
  /** Chosen for the account. */
  isSelected: flag,
});
export type InvestorNominee = Read<typeof InvestorNominee>;

export const InvestorNominees = absentAs([], list(InvestorNominee));

/** A nominee as a deposit takes them along. One who was typed in for it has no ids yet. */
export type DepositNominee = Partial<InvestorNominee>;

/** A nominee as the bank takes it. There the share has another name. */
export type NomineeToSend = Omit<DepositNominee, 'percentage'> & { nomineePercentage: number };
