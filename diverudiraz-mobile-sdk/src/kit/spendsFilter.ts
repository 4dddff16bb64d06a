import type { TimeRange } from '../format/months';
import { EnglishStrings } from '../settings/strings';

/** Which spends an analyser's tab shows. */
interface SpendsFilter {
  /** The key of its pill. */
  category: string;
  range: TimeRange;
}

const EVERY = EnglishStrings.all;

export const EVERYTHING: SpendsFilter = { category: EVERY, range: 0 };

/** What requests send of a category. */
export const categoryType = ({ category }: SpendsFilter) => (category === EVERY ? 'ALL' : category.trim());

export interface SpendsTabProps {
  filter: SpendsFilter;
  onFilter: (filter: SpendsFilter) => void;
}
