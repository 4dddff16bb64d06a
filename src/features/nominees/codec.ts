import { ADULT_AGE, ageOf, isMinor } from '#/bank/nominees/rules';
import type { DepositNominee, InvestorNominee, NomineeToSend, PostalAddress } from '#/bank/nominees/types';
import { dateFormats } from '#/core/constants';
import {
  formatDateWithCustomFormat,
  formatDateWithCustomMomentFormat,
  momentCustomFormatDate,
} from '#/core/dates/dates';
import type { Option } from '#/core/types';
import { compareTwoStrings } from '#/core/validation/checks';
import { type Identity, identityOf, identityToSend } from './identity';
import { FULL_SHARE } from './shares';

const investorTypeOf = (isChild: boolean) => (isChild ? 2 : 1);

/** The update to send when only a nominee's share has changed. */
export function shareUpdate(
  nominee: InvestorNominee,
  nomineePercentage: number,
  isIdentityRequired = true,
): NomineeToSend {
  const { guardianAddress, guardianRelationship, guardianName, guardianPanCardNumber } = nominee;
  return {
    name: nominee.name,
    relationshipId: nominee.relationshipId,
    dateOfBirth: formatDateWithCustomFormat(nominee.dateOfBirth, dateFormats.YYYY_MM_DD),
    // The record may date from before their 18th birthday.
    investorTypeId: investorTypeOf(isMinor(nominee)),
    nomineePercentage,
    nomineeAddress: isIdentityRequired ? nominee.nomineeAddress : addressForm(nominee.nomineeAddress),
    ...(isIdentityRequired && {
      email: nominee.email,
      isIndianResident: nominee.isIndianResident,
      nomineeIdType: nominee.nomineeIdType,
      nomineeIdNumber: nominee.nomineeIdNumber,
    }),
    ...(isMinor(nominee) && {
      guardianAddress,
      guardianRelationship,
      guardianName,
      ...(guardianPanCardNumber && { guardianPanCardNumber }),
    }),
  };
}

/** The fields of a nominee's form. */
export interface NomineeFormValues {
  name: string;
  relationshipId?: number;
  /** In the field's format: "05/11/1990". */
  dateOfBirth: string;
  email: string;
  contactNumber: string;
  identity: Identity;
  percentage: number;
  nominee: AddressValues;
  guardianName: string;
  guardianRelation?: number;
  guardianPan: string;
  guardian: AddressValues;
}

type AddressForm = Required<Omit<PostalAddress, 'stateId'>> & Pick<PostalAddress, 'stateId'>;

interface AddressValues extends Omit<AddressForm, 'stateId'> {
  /** Null once it has been cleared: for undefined, the field would show its initial state again. */
  stateId?: number | null;
}

export const addressForm = (address: Partial<AddressValues> = {}): AddressForm => ({
  pincode: address.pincode ?? '',
  addressLine3: address.addressLine3 ?? '',
  city: address.city ?? '',
  stateId: address.stateId && address.stateId > 0 ? address.stateId : undefined,
  addressLine1: address.addressLine1 ?? '',
  addressLine2: address.addressLine2 ?? '',
});

const NAME_LENGTH = 35;

/** The form's values for a nominee, or an empty form without one. */
export const formOf = (nominee: DepositNominee = {}): NomineeFormValues => ({
  name: nominee.name?.slice(0, NAME_LENGTH) ?? '',
  relationshipId: nominee.relationshipId,
  dateOfBirth: formatDateWithCustomFormat(nominee.dateOfBirth, dateFormats.DDMMYYYY_SLASH),
  email: nominee.email?.trim() ?? '',
  contactNumber: nominee.nomineeAddress?.contactNumber?.trim() ?? '',
  identity: identityOf(nominee),
  percentage: nominee.percentage || FULL_SHARE,
  nominee: addressForm(nominee.nomineeAddress),
  guardianName: nominee.guardianName?.slice(0, NAME_LENGTH) ?? '',
  guardianRelation: nominee.guardianRelationship,
  guardianPan: nominee.guardianPanCardNumber ?? '',
  guardian: addressForm(nominee.guardianAddress),
});

/** The age for the form's date of birth. */
export const ageInForm = (dateOfBirth: string) =>
  ageOf(momentCustomFormatDate(dateOfBirth, dateFormats.DDMMYYYY_SLASH, true));

export const isMinorInForm = (dateOfBirth: string) => ageInForm(dateOfBirth) < ADULT_AGE;

const trimmed = (address: AddressValues): AddressForm => ({
  stateId: address.stateId ?? undefined,
  pincode: address.pincode.trim(),
  addressLine3: address.addressLine3.trim(),
  city: address.city.trim(),
  addressLine1: address.addressLine1.trim(),
  addressLine2: address.addressLine2.trim(),
});

const { DDMMYYYY_SLASH, YYYY_MM_DD } = dateFormats;

/** The form cuts long names on record. If the customer hasn't changed the name, the full one is sent. */
const nameToSend = (typed: string, onRecord = '') =>
  typed === onRecord.slice(0, NAME_LENGTH) ? onRecord.trim() : typed.trim();

function personToSend(form: NomineeFormValues, onRecord: DepositNominee) {
  const isChild = isMinorInForm(form.dateOfBirth);
  return {
    name: nameToSend(form.name, onRecord.name),
    relationshipId: form.relationshipId,
    dateOfBirth: formatDateWithCustomMomentFormat(form.dateOfBirth, DDMMYYYY_SLASH, YYYY_MM_DD, true),
    investorTypeId: investorTypeOf(isChild),
    nomineeAddress: trimmed(form.nominee),
    ...(isChild && {
      guardianRelationship: form.guardianRelation,
      guardianName: nameToSend(form.guardianName, onRecord.guardianName),
      ...(form.guardianPan && { guardianPanCardNumber: form.guardianPan }),
    }),
  };
}

const guardianAddressOf = ({ dateOfBirth, guardian }: NomineeFormValues) =>
  isMinorInForm(dateOfBirth) && guardian.stateId ? { guardianAddress: trimmed(guardian) } : undefined;

/** A nominee of the investment account, in the bank's format. `onRecord` is the record that was edited. */
export function nomineeToSend(
  form: NomineeFormValues,
  isIdentityRequired = true,
  onRecord: DepositNominee = {},
): NomineeToSend {
  const person = { ...personToSend(form, onRecord), nomineePercentage: form.percentage };
  if (!isIdentityRequired) return { ...person, ...guardianAddressOf(form) };
  return {
    ...person,
    email: form.email.trim(),
    nomineeAddress: { ...person.nomineeAddress, contactNumber: form.contactNumber.trim() },
    ...identityToSend(form.identity),
  };
}

/** The name of a relationship, as deposits need it. */
function relationForDeposit(name = '') {
  if (name.includes('Grandson')) return 'Grand son';
  if (name.includes('Granddaughter')) return 'GRAND DAUGHTER';
  return name.toUpperCase();
}

const withoutSpaces = (name?: string) => name?.replace(/\s/g, '');

/**
 * The id of a nominee's relationship in a form's list. Deposits and funds have lists of their own, in which it may have
 * another id. So its name decides: "Grandson" for funds, and perhaps "Grand son" for deposits.
 */
export const relationIn = (list: Option[], nominee?: DepositNominee) =>
  list.find(
    ({ name }) => name && compareTwoStrings(withoutSpaces(name), withoutSpaces(nominee?.relationshipName)),
  )?.id;

/** A nominee on record who is chosen for a deposit. `relations` are those that a deposit's nominee can have. */
export function recordForDeposit(nominee: DepositNominee, relations: Option[] = []): DepositNominee {
  const { guardianName, guardianRelationship, guardianPanCardNumber, guardianAddress, ...person } = nominee;
  return {
    ...(isMinor(nominee) ? nominee : person),
    // The record may date from before their 18th birthday.
    investorTypeId: investorTypeOf(isMinor(nominee)),
    relationshipId: relationIn(relations, nominee) ?? nominee.relationshipId,
    relationshipName: relationForDeposit(nominee.relationshipName),
  };
}

/** A nominee that was entered for a deposit. The ids are those of the record that was edited. */
export function depositNomineeOf(
  form: NomineeFormValues,
  relationshipName?: string,
  onRecord: DepositNominee = {},
): DepositNominee {
  const { nomineeId, nomineeAppUserId } = onRecord;
  return {
    ...personToSend(form, onRecord),
    ...guardianAddressOf(form),
    relationshipName: relationForDeposit(relationshipName),
    nomineeId,
    nomineeAppUserId,
  };
}
