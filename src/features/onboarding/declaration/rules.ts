import type { AppUser, GlobalOptions } from '#/core/types';

/** A country other than India in which the customer pays tax. */
export interface TaxResidencyItem {
  countryOfTaxResidency: number;
  countryOfTaxResidencyLabel?: string;
  identificationType: number;
  identificationTypeLabel?: string;
  taxIdentificationNumber: string;
}

export const MAX_RESIDENCIES = 3;

/** The phone number or e-mail address is the customer's own. */
export const OWN = 1;

type YesOrNo = 'Yes' | 'No';

export interface DeclarationForm {
  politicalExposure: YesOrNo;
  taxResident: YesOrNo;
  residencies: TaxResidencyItem[];
  /** Whose the phone number and e-mail address are. Undefined until a person has been chosen. */
  contactNumberBelongsTo?: number;
  emailBelongsTo?: number;
}

/** The people who may own a phone number or e-mail address, except the customer. */
export const otherOwners = (options: GlobalOptions | null) =>
  Object.values(options?.EMAILCONTACTBELONGSTO ?? {}).filter(({ value }) => value !== OWN);

export const initialDeclaration = (user: AppUser | null): DeclarationForm => ({
  politicalExposure: 'No',
  taxResident: 'No',
  residencies: [],
  contactNumberBelongsTo: Number(user?.contactNumberBelongsTo) || OWN,
  emailBelongsTo: Number(user?.emailBelongsTo) || OWN,
});

export const isOwn = (owner?: number) => owner === OWN;

/** The fields that need a person, if it isn't the customer. */
const OWNERS = ['contactNumberBelongsTo', 'emailBelongsTo'] as const;
export type Owner = (typeof OWNERS)[number];

/** The fields that still need a person. */
export const missingOwners = (form: DeclarationForm) => OWNERS.filter(owner => !form[owner]);

/** India is every customer's first country, so the others start at 2. */
const numbered = (residency: TaxResidencyItem, index: number) => {
  const number = index + 2;
  return {
    [`countryOfTaxResidency${number}`]: residency.countryOfTaxResidency,
    [`identificationType${number}`]: residency.identificationType,
    [`taxIdentificationNumber${number}`]: residency.taxIdentificationNumber,
  };
};

export const declarationToSend = ({ residencies, ...answers }: DeclarationForm) =>
  Object.assign({}, answers, ...residencies.map(numbered));
