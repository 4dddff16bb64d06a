import { isUnmapped } from '#/bank/goals/rules';
import type { GoalItem } from '#/bank/goals/types';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';

const { pages } = analyticsKeys;

/** The analytics pages of a goal's page and its tabs, and of the clicks in the first tab. */
export function goalPages(item: GoalItem) {
  const page = isUnmapped(item) ? pages.Unmapped_Investment_pageName : pages.Nestora_pageName;
  return {
    overview: page + pages._suffix_Overview,
    holdings: page + pages._suffix_Holdings,
    tracking: isUnmapped(item) ? pages.Unmapped_Investments_Overview : pages.Nestora_Overview,
  };
}
