import type { TimeRange } from '../../format/months';
import { EnglishStrings } from '../../settings/strings';

/** The filter for the spends on an analyser's tab. */
interface SpendsFilter {
  /** The key of the category's pill. */
  category: string;
  range: TimeRange;
}

const ALL_CATEGORIES = EnglishStrings.all;

export const DEFAULT_FILTER: SpendsFilter = { category: ALL_CATEGORIES, range: 0 };

/** A category, in the form that requests send. */
export const categoryType = ({ category }: SpendsFilter) =>
  category === ALL_CATEGORIES ? 'ALL' : category.trim();

export interface SpendsFilterProps {
  filter: SpendsFilter;
  onFilter: (filter: SpendsFilter) => void;
}

export interface SpendsTabProps extends SpendsFilterProps {
  /** Whether the data of each bank account is late. */
  late: boolean[];
}
