import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';
import { testIds } from '#/components/global/testIds';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce, useParams } from '#/core/navigation/navigation';
import { SelectGoal } from './goalPicker/SelectGoal';
import { OrderReview } from './review/OrderReview';
import { SelectScheme } from './schemes/SelectScheme';

/** A monthly withdrawal from a holding. */
export const SwpJourney = createJourneyNavigator<'swp_journey'>(
  {
    swp: lazyComponent(async () => (await import('./swp/Swp')).Swp),
    review_swp: ReviewSWP,
    select_scheme: SelectTarget,
    select_goal: SelectGoalToWithdrawFrom,
  },
  { swipesBack: true },
);

function ReviewSWP() {
  return <OrderReview order={{ kind: 'swp', ...useParams<'swp_journey', 'review_swp'>() }} />;
}

function SelectGoalToWithdrawFrom() {
  const { holding, fundDetails, goal } = useParams<'swp_journey', 'select_goal'>();
  return (
    <SelectGoal
      journey="swp"
      title="switch.select_goal_for_swp"
      page={analyticsKeys.pages.Select_Nestora_SWP}
      holding={holding}
      goal={goal}
      onContinue={row =>
        pushOnce('swp_journey', { screen: 'swp', params: { holding: row, fundDetails, goal: row } })
      }
    />
  );
}

function SelectTarget() {
  return (
    <SelectScheme
      kind="stp"
      {...useParams<'swp_journey', 'select_scheme'>()}
      rowKey={testIds.swpFlow.swpFlowLandingScreen.selectScheme.swp_select_scheme_title}
    />
  );
}
