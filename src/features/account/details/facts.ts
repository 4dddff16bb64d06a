import {
  accountMaskFormat,
  dobMaskFormat,
  emailMaskFormat,
  panMaskFormat,
  phoneNoMask,
  pinMaskFormat,
} from '#/components/global/text/masks';
import { capitaliseFirstLetter } from '#/components/global/text/strings';
import { dateFormats, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import type { TextKey } from '#/core/i18n/i18n';
import type { AppUser } from '#/core/types';
import type { Address, ReviewInformation } from '../queries';

export interface Fact {
  label: TextKey;
  value: string;
  /** Takes up a whole line. */
  isWide?: boolean;
}

export interface FactSection {
  title: TextKey;
  facts: Fact[];
}

/** Shows a dash for a missing value, without masking it. */
const textOrDash = (value?: string, format: (value: string) => string = text => text) =>
  value ? format(value) : HYPHEN_PLACEHOLDER;

export const handleCapitalizeString = (text?: string) => textOrDash(text, capitaliseFirstLetter);

const birthDate = (date: string) =>
  dobMaskFormat(formatDateWithCustomFormat(date, dateFormats.DDMMYYYY_SLASH) || undefined);

export function addressText(address?: Address): string {
  if (!address?.addressLine1) return HYPHEN_PLACEHOLDER;
  const { addressLine1, addressLine2, addressLine3, city, state, country, pincode } = address;
  return [addressLine1, addressLine2, addressLine3, city, state, country, pincode && pinMaskFormat(pincode)]
    .filter(Boolean)
    .join(', ');
}

/** The customer's details on record at the bank, in display order. */
export function sectionsOf(review: ReviewInformation, user: AppUser | null): FactSection[] {
  const account = review.userBankAccountsDetails?.data?.[0];
  const person = review.userPersonalDetails?.data;
  const work = review.userProfessionalDetails?.data;
  const addresses = review.userAddress?.data;
  const isSingle = person?.maritalStatusLabel === 'Single';
  return [
    {
      title: 'auth.bank_details',
      facts: [
        { label: 'common.account_bank_details.customer_id', value: user?.userCode ?? '' },
        {
          label: 'common.account_bank_details.account_number',
          value: textOrDash(account?.accountNumber, accountMaskFormat),
        },
        { label: 'common.account_bank_details.ifsc', value: textOrDash(account?.ifscCode) },
        { label: 'common.account_bank_details.account_holder_type', value: textOrDash(account?.accountType) },
      ],
    },
    {
      title: 'auth.personal_details',
      facts: [
        { label: 'common.pan', value: textOrDash(person?.PAN, panMaskFormat) },
        { label: 'common.name', value: textOrDash(person?.name) },
        { label: 'common.dob', value: textOrDash(person?.dateOfBirth, birthDate) },
        { label: 'common.gender', value: handleCapitalizeString(person?.genderLabel) },
        { label: 'common.contactNumber', value: textOrDash(person?.contactNumber, phoneNoMask) },
        { label: 'common.marital_status', value: handleCapitalizeString(person?.maritalStatusLabel) },
        { label: 'common.father_name', value: textOrDash(person?.fatherName) },
        { label: 'common.mother_maiden_name', value: textOrDash(person?.motherName) },
        { label: 'common.spouse_name', value: textOrDash(isSingle ? undefined : person?.spouseName) },
        { label: 'common.email_id', value: textOrDash(person?.email, emailMaskFormat), isWide: true },
      ],
    },
    {
      title: 'auth.address_details',
      facts: [
        { label: 'common.permanent_address', value: addressText(addresses?.permanentAddress), isWide: true },
        {
          label: 'common.correspondence_address',
          value: addressText(addresses?.correspondenceAddress),
          isWide: true,
        },
      ],
    },
    {
      title: 'auth.professional_details',
      facts: [
        { label: 'common.occupation', value: textOrDash(work?.occupation) },
        { label: 'common.sourceOfFund', value: textOrDash(work?.sourceOfFunds) },
        { label: 'common.gross_annual_income', value: textOrDash(work?.grossAnnualIncome) },
        { label: 'common.country_tax_residency', value: textOrDash(work?.countryOfTaxResidency) },
      ],
    },
  ];
}
