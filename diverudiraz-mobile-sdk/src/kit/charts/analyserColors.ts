import { DarkColors } from '#/components/packages/palettes';
import { EnglishStrings } from '../../settings/strings';
import { getState } from '../../store/state';
import type { FilterEntry } from '../filters/Filters';

/** The colour that the content settings define for a spend category or a kind of account. */
export function getSpendCatgoryColor(name = ''): string {
  const { spendCategories, others } = getState().app.cmsCommonMisc;
  const found = spendCategories?.[name.trim()] || others?.[name.trim()];
  return found || DarkColors.TERTIARY.OLIVE[500];
}

export const getBackgroundColor = getSpendCatgoryColor;

/** The pills above an analyser's list. Requests send their keys, so these are in English whatever the language. */
export function getTransactionFilters(
  creditDebit: boolean,
  categories: { type: string }[] = [],
): FilterEntry[] {
  const { all, credit, debit } = EnglishStrings;
  if (!creditDebit)
    return [
      { key: all },
      ...categories.map(({ type }) => ({ key: type, color: type ? getSpendCatgoryColor(type) : undefined })),
    ];
  return [
    { key: all },
    { key: credit, color: DarkColors.TERTIARY.OLIVE[500] },
    { key: debit, color: DarkColors.DESTRUCTIVE[500] },
  ];
}

/** The two views of an analyser: over time, and by category. */
export const getAnalyserViewType = () => [{ key: EnglishStrings.trend }, { key: EnglishStrings.split }];
