import type { FolioHolding } from '#/bank/portfolio/types';

const total = (folios: FolioHolding[], figure: (folio: FolioHolding) => number | undefined) =>
  folios.reduce((sum, folio) => sum + (figure(folio) ?? 0), 0);

/** Combines a scheme's folios into one holding. Yearly returns can't be added up, so the bank computes them. */
export function allFolios(folios: FolioHolding[], xirr?: number): FolioHolding {
  const invested = total(folios, folio => folio.totalInvestedAmount);
  const gain = total(folios, folio => folio.absoluteProfitLoss);
  return {
    ...folios[0],
    serviceProviderAccountId: undefined,
    serviceProviderAccountNumber: undefined,
    serviceProviderAccountIsHeldAway: undefined,
    brokerType: undefined,
    quantity: total(folios, folio => folio.quantity),
    totalInvestedAmount: invested,
    totalCurrentValue: total(folios, folio => folio.totalCurrentValue),
    absoluteProfitLoss: gain,
    percentageProfitLoss: invested && gain ? (gain / invested) * 100 : undefined,
    xirr,
    unrealizedShortTermCapitalGain: total(folios, folio => folio.unrealizedShortTermCapitalGain),
    unrealizedLongTermCapitalGain: total(folios, folio => folio.unrealizedLongTermCapitalGain),
  };
}
