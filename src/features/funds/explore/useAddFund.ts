import type { SchemeListItem } from '#/bank/funds/fundRecord';
import { saveFund } from '#/bank/guest/guestRecord';
import { useParams } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { openPurchase } from '#/features/orders/openPurchase';

/** Opens the purchase of a fund. That puts the fund into the cart, and comes back here. */
export function useAddFund() {
  const params = useParams<'diy_journey', 'filter'>();
  const { flowName, newGoalData, basketId, fromModel, isSelfJourney, goalItemId } = params;
  const { selectedGoal, subGoal, mutualFundsMinSIPAmount, addSchemes, isDeepLink } = params;

  return (fund: SchemeListItem, index: number) => {
    const { instrumentId } = fund;
    // The fund that was chosen last. A guest continues with the one that `saveFund` saves.
    useStore.setState({ preLoginInstrumentId: instrumentId });
    openPurchase({
      instrumentId,
      selectedItem: fund,
      index,
      cartType: 'diy',
      goalId: goalItemId,
      flowName,
      newGoalData,
      basketId,
      fromModel,
      isSelfJourney,
      selectedGoal,
      subGoal,
      mutualFundsMinSIPAmount,
      addSchemes,
      isDeepLink,
      preLoginData: choice => saveFund(choice, selectedGoal),
      onAddToCart: () => {},
    });
  };
}
