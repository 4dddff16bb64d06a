import type { ColorName } from '#/components/global/theme/colors';
import { Insurance_Constants } from '#/core/constants';
import type { Choice } from './ChipList';
import type { InsuranceCategory, InsuranceDetailsParams, InsuranceHomeData } from './types';

const { TRENDING } = Insurance_Constants;

/** What is trending counts as a line of its own. */
export type LineId = number | typeof TRENDING;

/** The lines to choose from: first what is trending, when anything is. Its name is a text's key. */
export function linesOf({ categories, lobList }: InsuranceHomeData): Choice<LineId>[] {
  const isAnyTrending = categories.some(({ isTrending }) => isTrending);
  return isAnyTrending ? [{ id: TRENDING, name: 'insurance.trending' }, ...lobList] : lobList;
}

/** The categories of a line; without one all of them. */
export function filterItems(categories: InsuranceCategory[], line?: LineId): InsuranceCategory[] {
  if (!line) return categories;
  return categories.filter(({ lobId, isTrending }) => (line === TRENDING ? isTrending : lobId === line));
}

/** What the details of a line are opened with. */
export function detailsOf(home: InsuranceHomeData, selectedLobId?: number): InsuranceDetailsParams {
  return {
    categories: filterItems(home.categories, selectedLobId),
    selectedLobId,
    titleName: home.lobList.find(({ id }) => id === selectedLobId)?.name,
  };
}

/** Marker, ground, and what can be read on it. */
const SCHEMES: Record<number, [ColorName, ColorName, ColorName]> = {
  1: ['lightBlueIcon', 'blue_100', 'infoTextColor'],
  2: ['homeIconColor', 'light_purple', 'lightTertiaryVioletText'],
  3: ['redBackground', 'light_red_background', 'redTextColor'],
  4: ['idealWeddingTint', 'lightPinkBorder', 'purple_600'],
  5: ['rust_400', 'rust_light_400', 'reddishBrown'],
  6: ['cardDotColor', 'primary_300', 'lightTertiaryPrimaryText'],
};

/** The colours by which a line is known. */
export function getColorSchemeById(lobId = 0): { dark: ColorName; light: ColorName } {
  const [, light, dark] = SCHEMES[lobId] ?? ['', 'pearl_white', 'darkBlack'];
  return { dark, light };
}

export const getColorCodeByLob = (lobId = 0): ColorName => SCHEMES[lobId]?.[0] ?? 'inactiveCellColor';
