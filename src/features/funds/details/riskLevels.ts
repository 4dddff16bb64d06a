import type { ColorName } from '#/components/global/theme/colors';

/** The levels of risk from low to high, with all the names that the bank uses for them. */
export const RISK_MAPPING_DATA: { risk: string[]; activeBarColor: ColorName }[] = [
  { risk: ['Low'], activeBarColor: 'activeStatusText' },
  { risk: ['Low to Moderate'], activeBarColor: 'gradientEndGreen' },
  { risk: ['Moderate'], activeBarColor: 'neonGreen' },
  { risk: ['Moderate High', 'Moderately High'], activeBarColor: 'gradientEndOrange' },
  { risk: ['High'], activeBarColor: 'chartDotOrange' },
  { risk: ['Very High'], activeBarColor: 'veryHighriskColor' },
];

/** The index of a level. -1 for an unknown name, which must not look like a low risk. */
export const riskLevelOf = (name: string) =>
  RISK_MAPPING_DATA.findIndex(({ risk }) =>
    risk.some(known => known.toLowerCase() === name.trim().toLowerCase()),
  );
