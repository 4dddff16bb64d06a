import type { TFunction } from 'i18next';
import type { GoalItem } from '#/bank/goals/types';
import type { FolioHolding } from '#/bank/portfolio/types';
import { dateFormats, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import type { TextKey } from '#/core/i18n/i18n';
import {
  addCurrency,
  shorthandFormatterWithCurrency,
  toFixedNumber,
  truncateDecimal,
} from '#/core/money/money';
import type { Fact } from './review/facts';

const unitsOf = (units?: number) => truncateDecimal(units, 3) || HYPHEN_PLACEHOLDER;
const gainOf = (gain?: number) => addCurrency(toFixedNumber(gain, 2)) || HYPHEN_PLACEHOLDER;

/** A goal that the customer has chosen, or the row of holdings for it. */
export type HoldingGoal = GoalItem | FolioHolding;

const goalEndOf = (holding: FolioHolding, goal?: HoldingGoal) =>
  (goal && 'endDate' in goal && goal.endDate) || holding.goalEndDate;

/**
 * The figures of a holding. `keys` are the test identifiers of the first label, its value, the next label, and so on.
 */
export function factsOfHolding(
  holding: FolioHolding,
  goal: HoldingGoal | undefined,
  t: TFunction,
  { withGains = false, keys = [] as string[] } = {},
): Fact[] {
  const { totalCurrentValue, quantity, sellableQuantity, goalName } = holding;
  const goalEnd = formatDateWithCustomFormat(goalEndOf(holding, goal), dateFormats.DMMMYYYY_SPACE);
  const facts: [TextKey, string][] = [
    [
      'common.market_value',
      totalCurrentValue ? shorthandFormatterWithCurrency(totalCurrentValue) : HYPHEN_PLACEHOLDER,
    ],
    ['sell.units', unitsOf(quantity)],
    ['sell.sellable', unitsOf(sellableQuantity)],
    ...(withGains
      ? ([
          ['dashboard.stcg', gainOf(holding.unrealizedShortTermCapitalGain)],
          ['dashboard.ltcg', gainOf(holding.unrealizedLongTermCapitalGain)],
        ] as [TextKey, string][])
      : []),
    ['goal.goal_name', goalName || HYPHEN_PLACEHOLDER],
    ['goal.goal_target_date', goalEnd || HYPHEN_PLACEHOLDER],
  ];
  return facts.map(([label, value], index) => ({
    label: t(label),
    value,
    labelTestId: keys[index * 2],
    valueTestId: keys[index * 2 + 1],
  }));
}
