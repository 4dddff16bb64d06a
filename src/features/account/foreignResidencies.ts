import type { ReviewInformation } from './queries';

/** The countries besides India in which the customer pays tax. There may be gaps in the list. */
export function foreignResidencies({ userProfessionalDetails }: ReviewInformation) {
  const details = userProfessionalDetails?.data ?? {};
  return ([2, 3, 4] as const)
    .map(position => ({
      country: details[`countryOfTaxResidency${position}Name`],
      type: details[`identificationType${position}Name`],
      number: details[`taxIdentificationNumber${position}`],
    }))
    .filter(({ country }) => country);
}
