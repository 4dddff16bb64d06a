import type { ColorName } from '#/components/global/theme/colors';

/** The levels of a riskometer, the lowest first, under all the names that they come by. */
export const RISK_MAPPING_DATA: { risk: string[]; activeBarColor: ColorName }[] = [
  { risk: ['Low'], activeBarColor: 'activeStatusText' },
  { risk: ['Low to Moderate'], activeBarColor: 'gradientEndGreen' },
  { risk: ['Moderate'], activeBarColor: 'neonGreen' },
  { risk: ['Moderate High', 'Moderately High'], activeBarColor: 'gradientEndOrange' },
  { risk: ['High'], activeBarColor: 'chartDotOrange' },
  { risk: ['Very High'], activeBarColor: 'veryHighriskColor' },
];

/** The place of a level; -1 for a name that isn't known, which must not pass for a low risk. */
export const riskLevelOf = (name: string) =>
  RISK_MAPPING_DATA.findIndex(({ risk }) =>
    risk.some(known => known.toLowerCase() === name.trim().toLowerCase()),
  );
