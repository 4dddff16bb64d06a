import type { AccountGoal } from '#/bank/goals/types';
import { scale } from '#/components/global/theme/scale';
import { useStore } from '#/core/store';
import { SVGCode, SVGGoalIcon } from '#/icons';

interface GetGoalIconProps extends Pick<AccountGoal, 'goalCategory' | 'goalCategoryId'> {
  customGoalType?: 'large' | 'small';
  /** The size in the designs. It is scaled to the phone. */
  customWidth?: number;
  customHeight?: number;
}

/** A goal's picture: its category's logo, or the one that came with the goal. */
export function GetGoalIcon({
  goalCategory,
  goalCategoryId,
  customGoalType,
  customWidth = 30,
  customHeight = 30,
}: GetGoalIconProps) {
  const hasLogo = useStore(state => Boolean(state.goalLogo?.[goalCategoryId!]));
  const isSmall = customGoalType === 'small';
  const size = { width: scale(isSmall ? 12 : customWidth), height: scale(isSmall ? 12 : customHeight) };
  return hasLogo || !goalCategory?.icon ? (
    <SVGGoalIcon xml={goalCategoryId} customGoalType={customGoalType} {...size} />
  ) : (
    <SVGCode xml={goalCategory.icon} {...size} />
  );
}
