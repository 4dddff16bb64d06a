import type { FolioHolding } from '#/bank/portfolio/types';
import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';
import { testIds } from '#/components/global/testIds';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce, useParams } from '#/core/navigation/navigation';
import { clearQuery } from '#/core/query/queryClient';
import { SelectGoal } from './goalPicker/SelectGoal';
import { OrderReview } from './review/OrderReview';
import { SelectScheme } from './schemes/SelectScheme';

/** Switching a holding into another scheme. */
export const SwitchScreen = createJourneyNavigator<'switch_journey'>(
  {
    stp_switch: lazyComponent(async () => (await import('./switch/Switch')).Switch),
    review_switch: ReviewSwitch,
    select_scheme_switch: SelectTarget,
    select_goal: SelectGoalToSwitchFrom,
  },
  { swipesBack: true },
);

function ReviewSwitch() {
  return <OrderReview order={{ kind: 'switch', ...useParams<'switch_journey', 'review_switch'>() }} />;
}

function SelectGoalToSwitchFrom() {
  const { holding, fundDetails, goal, existingFoilo } = useParams<'switch_journey', 'select_goal'>();
  const openForm = (row: FolioHolding) => {
    clearQuery('none');
    pushOnce('switch_journey', {
      screen: 'stp_switch',
      params: { holding: row, fundDetails, existingFoilo },
    });
  };
  return (
    <SelectGoal
      journey="switch"
      title="switch.select_goal_for_switch"
      page={analyticsKeys.pages.Select_Nestora_Switch}
      holding={holding}
      goal={goal}
      onContinue={openForm}
    />
  );
}

function SelectTarget() {
  return (
    <SelectScheme
      kind="switch"
      {...useParams<'switch_journey', 'select_scheme_switch'>()}
      boxKey={`${testIds.switchFlow.select_to_scheme}_container`}
      fieldKey={`${testIds.switchFlow.select_to_scheme_input}_field`}
    />
  );
}
