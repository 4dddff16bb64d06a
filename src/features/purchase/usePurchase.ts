import { useState } from 'react';
import { DEFAULT_SIP_PERPETUAL_INSTALMENT_COUNT } from '#/core/constants';
import { useParams } from '#/core/navigation';
import { useStore } from '#/core/store';
import { useIsBusinessDay } from '#/core/useIsBusinessDay';
import type { FundDetailData } from '#/features/fund-discovery/fundRecord';
import type { Folio } from '#/features/holdings/api';
import {
  getTransactionCount,
  lastInstalment,
  nextAvailableDate,
  sipCalculateNextDateWithCutoff,
} from '#/features/orders/planDates';
import { checkPurchase, isOffered, type PurchaseKind, startingAmount } from '#/features/orders/purchase';
import { purchaseItem } from '#/features/orders/purchaseItem';
import type { PlanSchedule } from '#/features/orders/SipDate';
import { isForGoal, type PurchaseJourney } from './addFundToCart';

/** The plans of a model portfolio run for five years. */
const MODEL_COUNT = 60;

/** What the fund is bought for: as the form was opened, else as the journey was begun. */
export function usePurchaseJourney(): PurchaseJourney {
  const { flowName, newGoalData, basketId, isSelfJourney, cartType, fromModel } =
    useParams<'sip_amount_add_to_cart'>();
  const begun = useStore(state => state.investmentRouteData);
  const isOfJourney = cartType === 'diy' || cartType === 'fund_analytics';
  return {
    flowName,
    newGoalData,
    basketId,
    isSelfJourney,
    fromModel: fromModel ?? (isOfJourney && Boolean(begun?.fromModel)),
  };
}

function usualCount({ fromModel, newGoalData }: PurchaseJourney) {
  if (fromModel) return MODEL_COUNT;
  const { startDate, endDate } = newGoalData ?? {};
  if (!startDate || !endDate) return DEFAULT_SIP_PERPETUAL_INSTALMENT_COUNT;
  return getTransactionCount(endDate, startDate) - 1;
}

/**
 * One purchase while it is being put together. The customer's choices are kept and nothing else: what they leave open
 * follows from the fund and the folio, so that the order is always the one that shows.
 */
export function usePurchase(fund: FundDetailData | undefined, folios: Folio[] = []) {
  const params = useParams<'sip_amount_add_to_cart'>();
  const journey = usePurchaseJourney();
  const isBusinessDay = useIsBusinessDay();
  const [chosenKind, setChosenKind] = useState<PurchaseKind>('sip');
  const [typedAmount, setAmount] = useState<number>();
  /** 0 opens a new folio. */
  const [chosenFolioId, setChosenFolioId] = useState<number>();
  const [schedule, setSchedule] = useState<Partial<PlanSchedule>>({});

  const isSipAllowed = !params.flowFromNfo && (!fund || Boolean(fund.mutualFundsIsSIPAllowed));
  const isLumpsumAllowed = !fund || Boolean(fund.mutualFundsIsPurchaseAllowed);
  const kind = !isSipAllowed ? 'lumpsum' : !isLumpsumAllowed ? 'sip' : chosenKind;

  const { selectedItem } = params;
  const startedFrom =
    'serviceProviderAccountNumber' in selectedItem && selectedItem.serviceProviderAccountNumber;
  const usualFolio =
    folios.find(({ serviceProviderAccountNumber: number }) => number === startedFrom) ?? folios[0];
  const chosenFolio = folios.find(({ serviceProviderAccountId: id }) => id === chosenFolioId);
  const folio = chosenFolioId === 0 ? undefined : (chosenFolio ?? usualFolio);

  const amount = typedAmount ?? startingAmount(fund, folio, kind, params.mutualFundsMinSIPAmount);
  const count = schedule.count ?? usualCount(journey);
  const check = checkPurchase(fund, folio, kind, amount, count);
  const cutoff = fund?.purchaseCutoffTime;
  const day = Number.parseInt(
    nextAvailableDate(check.days, schedule.day ? `${schedule.day}` : undefined, cutoff, isBusinessDay) ?? '1',
    10,
  );
  const first = sipCalculateNextDateWithCutoff(day, cutoff, isBusinessDay);

  /** The order as the cart takes it. */
  const makeItem = () => {
    const { basketId: id, newGoalData = {} } = journey;
    const goal = isForGoal(journey) ? newGoalData : undefined;
    return purchaseItem(
      {
        values: check.values,
        instrumentId: params.instrumentId,
        goalId: goal?.id ?? (params.goalId || undefined),
        folio,
        firstInstalment: first,
        basket: id && (goal || journey.fromModel) ? { id, goal } : undefined,
      },
      useStore.getState().globalOptionData,
    );
  };
  return {
    kind,
    isSipAllowed,
    isLumpsumAllowed,
    /** An amount was meant for the other kind. */
    setKind: (next: PurchaseKind) => {
      setChosenKind(next);
      setAmount(undefined);
    },
    amount,
    setAmount,
    folio,
    folios,
    setFolio: (next?: Folio) => setChosenFolioId(next?.serviceProviderAccountId ?? 0),
    schedule: { day, count },
    setSchedule,
    first,
    last: lastInstalment(first, count),
    check,
    isReady: isOffered(fund, kind) && check.isValid,
    makeItem,
  };
}

export type Purchase = ReturnType<typeof usePurchase>;
