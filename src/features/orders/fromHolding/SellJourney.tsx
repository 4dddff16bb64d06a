import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce, useParams } from '#/core/navigation/navigation';
import { SelectGoal } from './goalPicker/SelectGoal';
import { OrderReview } from './review/OrderReview';

/** Selling units of a holding. */
export const SellJourney = createJourneyNavigator<'sell_journey'>(
  {
    sell: lazyComponent(async () => (await import('./sell/Sell')).Sell),
    review_sell: ReviewSell,
    select_goal: SelectGoalToSellFor,
  },
  { swipesBack: true },
);

function ReviewSell() {
  return <OrderReview order={{ kind: 'sell', ...useParams<'sell_journey', 'review_sell'>() }} />;
}

function SelectGoalToSellFor() {
  const { holding, goal } = useParams<'sell_journey', 'select_goal'>();
  return (
    <SelectGoal
      journey="sell"
      title="switch.select_goal_for_sell"
      page={analyticsKeys.pages.Select_Nestora_Sell}
      holding={holding}
      goal={goal}
      onContinue={row =>
        pushOnce('sell_journey', { screen: 'sell', params: { productData: row, goal: row } })
      }
    />
  );
}
