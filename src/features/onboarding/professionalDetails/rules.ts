import type { Option } from '#/core/types';
import type { ProfessionalDetailsForm, ProfessionalDetailsRecord } from './api';

const MARRIED = 1;

export const isMarried = (maritalStatus?: number) => Number(maritalStatus) === MARRIED;

export const startingValues = (known: ProfessionalDetailsRecord = {}): ProfessionalDetailsForm => ({
  maritalStatus: known.maritalStatusId,
  spouseName: known.spouseName ?? '',
  birthCity: known.birthCity ?? '',
  country: known.countryId,
  occupation: known.occupationId,
  sourceOfFunds: known.sourceOfFundsId,
  grossAnnualIncome: known.grossAnnualIncomeId,
  fatherName: known.fatherName ?? '',
  addressTypeId: known.addressTypeId,
});

/**
 * The form in the bank's format. Spaces are trimmed, and the spouse is left out if the customer is no longer married.
 */
export const professionalDetailsToSend = (form: ProfessionalDetailsForm, addressTypes: Option[]) => ({
  ...form,
  birthCity: form.birthCity.trim(),
  fatherName: form.fatherName.trim(),
  spouseName: isMarried(form.maritalStatus) ? form.spouseName.trim() : '',
  addressType: addressTypes.find(({ id }) => id === form.addressTypeId)?.name,
});
