import { dateFormats } from '#/core/constants';
import { type DateValue, diffDateFromCurrent, formatDateWithCustomFormat } from '#/core/dates';
import type { InvestorNominee } from './types';

const COMING_OF_AGE = 18;

/** In whole years; not a number without a date. */
export const ageOf = (dateOfBirth: DateValue) => diffDateFromCurrent(dateOfBirth, 'years');

export const isMinor = ({ dateOfBirth }: Pick<InvestorNominee, 'dateOfBirth'>) =>
  ageOf(dateOfBirth) < COMING_OF_AGE;

/** A nominee as the bank takes it when nothing but the share changes. */
export function shareUpdate(nominee: InvestorNominee, nomineePercentage: number) {
  const { guardianAddress, guardianRelationship, guardianName, guardianPanCardNumber } = nominee;
  return {
    id: nominee.nomineeId,
    name: nominee.name,
    relationshipId: nominee.relationshipId,
    dateOfBirth: formatDateWithCustomFormat(nominee.dateOfBirth, dateFormats.YYYY_MM_DD),
    investorTypeId: nominee.investorTypeId,
    email: nominee.email,
    isIndianResident: nominee.isIndianResident,
    nomineeIdType: nominee.nomineeIdType,
    nomineeIdNumber: nominee.nomineeIdNumber,
    nomineePercentage,
    nomineeAddress: nominee.nomineeAddress,
    ...(isMinor(nominee) && {
      guardianAddress,
      guardianRelationship,
      guardianName,
      ...(guardianPanCardNumber && { guardianPanCardNumber }),
    }),
  };
}
