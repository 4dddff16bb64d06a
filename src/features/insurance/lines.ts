import type { ColorName } from '#/components/global/theme/colors';
import { Insurance_Constants } from '#/core/constants';
import type { ChipItem } from './ChipList';
import type { InsuranceCategory, InsuranceDetailsParams, InsuranceHomeData } from './types';

const { TRENDING } = Insurance_Constants;

/** The trending products form a line of their own. */
export type LineId = number | typeof TRENDING;

/** The lines to choose from. "Trending" comes first, if there is anything. Its name is a translation key. */
export function insuranceLinesOf({ categories, lobList }: InsuranceHomeData): ChipItem<LineId>[] {
  const isAnyTrending = categories.some(({ isTrending }) => isTrending);
  return isAnyTrending ? [{ id: TRENDING, name: 'insurance.trending' }, ...lobList] : lobList;
}

/** The categories of a line, or all of them without a line. */
export function filterItems(categories: InsuranceCategory[], line?: LineId): InsuranceCategory[] {
  if (!line) return categories;
  return categories.filter(({ lobId, isTrending }) => (line === TRENDING ? isTrending : lobId === line));
}

/** The parameters for the page of a line. */
export function detailsOf(home: InsuranceHomeData, selectedLobId?: number): InsuranceDetailsParams {
  return {
    categories: filterItems(home.categories, selectedLobId),
    selectedLobId,
    titleName: home.lobList.find(({ id }) => id === selectedLobId)?.name,
  };
}

/** The colours of the marker, the background, and the text on it. */
const SCHEMES: Record<number, [ColorName, ColorName, ColorName]> = {
  1: ['lightBlueIcon', 'blue_100', 'infoTextColor'],
  2: ['homeIconColor', 'light_purple', 'lightTertiaryVioletText'],
  3: ['redBackground', 'light_red_background', 'redTextColor'],
  4: ['idealWeddingTint', 'lightPinkBorder', 'purple_600'],
  5: ['rust_400', 'rust_light_400', 'reddishBrown'],
  6: ['cardDotColor', 'primary_300', 'lightTertiaryPrimaryText'],
};

/** The colours of a line of insurance. */
export function getColorSchemeById(lobId = 0): { dark: ColorName; light: ColorName } {
  const [, light, dark] = SCHEMES[lobId] ?? ['', 'pearl_white', 'darkBlack'];
  return { dark, light };
}

export const getColorCodeByLob = (lobId = 0): ColorName => SCHEMES[lobId]?.[0] ?? 'inactiveCellColor';
