import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';
import { testIds } from '#/components/global/testIds';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce, useParams } from '#/core/navigation/navigation';
import { SelectGoal } from './goalPicker/SelectGoal';
import { OrderReview } from './review/OrderReview';
import { SelectScheme } from './schemes/SelectScheme';

/** A monthly transfer from a holding into another scheme. */
export const StpJourney = createJourneyNavigator<'stp_journey'>(
  {
    stp: lazyComponent(async () => (await import('./stp/Stp')).Stp),
    review_stp: ReviewStp,
    select_scheme: SelectTarget,
    select_goal: SelectGoalToTransferFrom,
  },
  { swipesBack: true },
);

function ReviewStp() {
  return <OrderReview order={{ kind: 'stp', ...useParams<'stp_journey', 'review_stp'>() }} />;
}

function SelectGoalToTransferFrom() {
  const { holding, fundDetails, goal } = useParams<'stp_journey', 'select_goal'>();
  return (
    <SelectGoal
      journey="stp"
      title="switch.select_goal_for_stp"
      page={analyticsKeys.pages.Select_Nestora_STP}
      holding={holding}
      goal={goal}
      onContinue={row =>
        pushOnce('stp_journey', { screen: 'stp', params: { holding: row, fundDetails, goal: row } })
      }
    />
  );
}

function SelectTarget() {
  return (
    <SelectScheme
      kind="stp"
      {...useParams<'stp_journey', 'select_scheme'>()}
      rowKey={testIds.stpFlow.stpFlowLandingScreen.selectScheme.select_scheme_title}
    />
  );
}
