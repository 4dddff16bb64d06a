import type { AppUser, GlobalOptions } from '#/core/types';

/** A country other than India in which the customer pays tax. */
export interface TaxResidencyItem {
  countryOfTaxResidency: number;
  countryOfTaxResidencyLabel?: string;
  identificationType: number;
  identificationTypeLabel?: string;
  taxIdentificationNumber: string;
}

export const MOST_RESIDENCIES = 3;

/** A phone or an address that is the customer's own. */
export const OWN = 1;

type YesOrNo = 'Yes' | 'No';

export interface DeclarationForm {
  politicalExposure: YesOrNo;
  taxResident: YesOrNo;
  residencies: TaxResidencyItem[];
  /** Whose the phone and the address are; undefined until somebody else is named. */
  contactNumberBelongsTo?: number;
  emailBelongsTo?: number;
}

/** The people to whom a phone or an address can belong, the customer left out. */
export const otherOwners = (options: GlobalOptions | null) =>
  Object.values(options?.EMAILCONTACTBELONGSTO ?? {}).filter(({ value }) => value !== OWN);

export const startOf = (user: AppUser | null): DeclarationForm => ({
  politicalExposure: 'No',
  taxResident: 'No',
  residencies: [],
  contactNumberBelongsTo: Number(user?.contactNumberBelongsTo) || OWN,
  emailBelongsTo: Number(user?.emailBelongsTo) || OWN,
});

export const isOwn = (owner?: number) => owner === OWN;

/** What must name somebody, when it isn't the customer. */
const OWNERS = ['contactNumberBelongsTo', 'emailBelongsTo'] as const;
export type Owner = (typeof OWNERS)[number];

/** Those that are still open. */
export const missingOwners = (form: DeclarationForm) => OWNERS.filter(owner => !form[owner]);

/** India is the first country of every customer, so the others count from 2. */
const numbered = (residency: TaxResidencyItem, index: number) => {
  const place = index + 2;
  return {
    [`countryOfTaxResidency${place}`]: residency.countryOfTaxResidency,
    [`identificationType${place}`]: residency.identificationType,
    [`taxIdentificationNumber${place}`]: residency.taxIdentificationNumber,
  };
};

export const declarationToSend = ({ residencies, ...answers }: DeclarationForm) =>
  Object.assign({}, answers, ...residencies.map(numbered));
