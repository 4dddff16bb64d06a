import { useState } from 'react';
import type { FundDetailData } from '#/bank/funds/fundRecord';
import { getTransactionCount } from '#/bank/plans/planDates';
import type { Folio } from '#/bank/portfolio/folios';
import { MODEL_INSTALMENT_COUNT } from '#/core/constants';
import { useParams } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { isForGoal, type PurchaseJourney } from '../addFundToCart';
import { isOffered, type PurchaseKind, startingAmount } from '../purchase';
import { purchaseItem } from '../purchaseItem';
import { useOrderForm } from './useOrderForm';

/** The goal, basket or portfolio that the fund is bought for. */
export function usePurchaseJourney(): PurchaseJourney {
  const { flowName, newGoalData, basketId, isSelfJourney, fromModel } = useParams<'sip_amount_add_to_cart'>();
  return { flowName, newGoalData, basketId, isSelfJourney, fromModel };
}

function defaultCount({ fromModel, newGoalData }: PurchaseJourney) {
  if (fromModel) return MODEL_INSTALMENT_COUNT;
  const { startDate, endDate } = newGoalData ?? {};
  return startDate && endDate ? getTransactionCount(endDate, startDate) - 1 : undefined;
}

/** The state of one purchase, for its form. */
export function usePurchase(fund: FundDetailData | undefined, folios: Folio[] = []) {
  const params = useParams<'sip_amount_add_to_cart'>();
  const journey = usePurchaseJourney();
  const [chosenKind, setChosenKind] = useState<PurchaseKind>('sip');

  const isSipAllowed = !params.flowFromNfo && (!fund || Boolean(fund.mutualFundsIsSIPAllowed));
  const isLumpsumAllowed = !fund || Boolean(fund.mutualFundsIsPurchaseAllowed);
  const kind = !isSipAllowed ? 'lumpsum' : !isLumpsumAllowed ? 'sip' : chosenKind;

  const { selectedItem } = params;
  const heldFolioNumber =
    'serviceProviderAccountNumber' in selectedItem && selectedItem.serviceProviderAccountNumber;
  const form = useOrderForm(fund, folios, kind, {
    folio: folios.find(({ serviceProviderAccountNumber: number }) => number === heldFolioNumber) ?? folios[0],
    amount: folio => startingAmount(fund, folio, kind, params.mutualFundsMinSIPAmount),
    count: defaultCount(journey),
  });

  /** The order in the form that the cart takes. */
  const makeItem = () => {
    const { basketId: id, newGoalData = {} } = journey;
    const goal = isForGoal(journey) ? newGoalData : undefined;
    return purchaseItem(
      {
        values: form.check.values,
        instrumentId: params.instrumentId,
        goalId: goal?.id ?? (params.goalId || undefined),
        folio: form.folio,
        firstInstalment: form.first,
        basket: id && (goal || journey.fromModel) ? { id, goal } : undefined,
      },
      useStore.getState().globalOptionData,
    );
  };
  return {
    ...form,
    isSipAllowed,
    isLumpsumAllowed,
    setKind: (next: PurchaseKind) => {
      setChosenKind(next);
      // The typed amount was meant for the other kind of purchase.
      form.setAmount(undefined);
    },
    isReady: isOffered(fund, kind) && form.check.isValid,
    makeItem,
  };
}

export type Purchase = ReturnType<typeof usePurchase>;
