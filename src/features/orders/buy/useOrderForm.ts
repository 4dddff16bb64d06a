import { useState } from 'react';
import { lastInstalment, nextAvailableDate, sipCalculateNextDateWithCutoff } from '#/bank/plans/planDates';
import { type Fund, mostInstalments } from '#/bank/plans/planSettings';
import type { Folio } from '#/bank/portfolio/folios';
import { useIsBusinessDay } from '#/core/useIsBusinessDay';
import { usePartOfDay } from '#/core/useToday';
import { checkPurchase, type PurchaseKind } from '../purchase';
import type { PlanSchedule } from '../SipDate';

/** What an order has where the customer chooses nothing. */
interface Usual {
  /** None: a new one. */
  folio?: Folio;
  amount: (folio?: Folio) => number;
  /** None: the first that can still be reached. */
  day?: number;
  /** None: until the customer stops it. */
  count?: number;
}

/**
 * An order while it is being put together. The customer's choices are kept and nothing else: what they leave open
 * follows from the fund and the folio, so that the order is always the one that shows.
 */
export function useOrderForm(fund: Fund, folios: Folio[], kind: PurchaseKind, usual: Usual) {
  const isBusinessDay = useIsBusinessDay();
  const [typedAmount, setAmount] = useState<number>();
  /** 0 opens a new folio. */
  const [chosenFolioId, setChosenFolioId] = useState<number>();
  const [chosenSchedule, setSchedule] = useState<PlanSchedule>();

  const chosenFolio = folios.find(({ serviceProviderAccountId: id }) => id === chosenFolioId);
  const folio = chosenFolioId === 0 ? undefined : (chosenFolio ?? usual.folio);
  const amount = typedAmount ?? usual.amount(folio);
  const { day: wantedDay, count = mostInstalments(fund, amount) } = chosenSchedule ?? usual;
  const check = checkPurchase(fund, folio, kind, amount, count);

  const cutoff = fund?.purchaseCutoffTime;
  const choice = wantedDay ? String(wantedDay) : undefined;
  const part = usePartOfDay(cutoff);
  const day = nextAvailableDate(check.days, choice, cutoff, isBusinessDay, part) ?? '1';
  const first = sipCalculateNextDateWithCutoff(day, cutoff, isBusinessDay, part);
  return {
    kind,
    amount,
    setAmount,
    folios,
    folio,
    setFolio: (next?: Folio) => setChosenFolioId(next?.serviceProviderAccountId ?? 0),
    schedule: { day: Number.parseInt(day, 10), count },
    setSchedule,
    isRescheduled: chosenSchedule !== undefined,
    first,
    last: lastInstalment(first, count),
    check,
  };
}

export type OrderForm = ReturnType<typeof useOrderForm>;
