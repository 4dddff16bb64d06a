import type { TextKey } from '#/core/i18n/i18n';
import type { ReviewInformation } from '#/features/account/queries';

export interface Fact {
  label: TextKey;
  value?: string;
}

interface FactSection {
  title: TextKey;
  facts: Fact[];
}

/** The details for the new account, in sections. */
export function factSections(review: ReviewInformation): FactSection[] {
  const account = review.userBankAccountsDetails?.data?.[0];
  const personal = review.userPersonalDetails?.metaData?.accountOpening;
  const professional = review.userProfessionalDetails?.data;
  return [
    {
      title: 'auth.bank_details',
      facts: [
        { label: 'auth.account_number', value: account?.accountNumber },
        { label: 'common.holding_type', value: account?.accountType },
      ],
    },
    {
      title: 'auth.personal_details',
      facts: [
        { label: 'common.marital_status', value: personal?.maritalStatus },
        { label: 'common.spouse_s_name', value: personal?.spouseName },
        { label: 'common.city_of_birth', value: personal?.birthCity },
        { label: 'common.country_of_birth', value: professional?.country },
        { label: 'common.occupations', value: professional?.occupation },
        { label: 'common.sourceOfFund', value: professional?.sourceOfFunds },
        { label: 'common.father_name', value: personal?.fatherName },
        { label: 'kyc.address_type', value: professional?.addressType },
      ],
    },
    {
      title: 'auth.declarations',
      facts: [
        { label: 'common.country_tax_residency', value: professional?.countryOfTaxResidency },
        { label: 'common.politically_exposed', value: professional?.politicalExposure },
      ],
    },
  ];
}

export const fundNominees = ({ userNomineeDetails }: ReviewInformation) =>
  (userNomineeDetails ?? []).filter(({ isMfNominee }) => isMfNominee);
