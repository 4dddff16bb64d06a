import { ageOf, isMinor } from '#/bank/nominees/rules';
import type { InvestorNominee, PostalAddress } from '#/bank/nominees/types';
import { charWithSpaceWithoutSpecialCharRegex, panNumberRegex } from '#/core/validation/patterns';

const isName = (name = '') => name.length >= 3 && charWithSpaceWithoutSpecialCharRegex.test(name);

const isAddress = ({ addressLine1, city, pincode, stateId = 0 }: PostalAddress = {}) =>
  Boolean(addressLine1 && city && pincode?.length === 6 && stateId > 0);

const hasPerson = ({ name, relationshipId, investorTypeId, dateOfBirth, nomineeAddress }: InvestorNominee) =>
  isName(name) &&
  Boolean(relationshipId && investorTypeId) &&
  !Number.isNaN(ageOf(dateOfBirth)) &&
  isAddress(nomineeAddress);

const hasGuardian = ({ guardianName, guardianRelationship }: InvestorNominee) =>
  isName(guardianName) && Boolean(guardianRelationship);

/** Whether the record has everything that a fund house requires. */
export function isReadyForFunds(nominee: InvestorNominee, isIdentityRequired = true) {
  if (!isIdentityRequired) return isReadyForDeposit(nominee) && Boolean(nominee.percentage);
  const { percentage, email, nomineeAddress, nomineeIdNumber, nomineeIdType } = nominee;
  if (!hasPerson(nominee) || percentage === 0 || !email || !nomineeAddress?.contactNumber) return false;
  return isMinor(nominee)
    ? hasGuardian(nominee) && Boolean(nominee.guardianPanCardNumber)
    : Boolean(nomineeIdNumber && nomineeIdType);
}

/** Whether the record is complete enough for a deposit. */
export function isReadyForDeposit(nominee: InvestorNominee) {
  if (!hasPerson(nominee)) return false;
  if (!isMinor(nominee)) return true;
  const pan = nominee.guardianPanCardNumber?.trim();
  return hasGuardian(nominee) && (!pan || panNumberRegex.test(pan)) && isAddress(nominee.guardianAddress);
}
