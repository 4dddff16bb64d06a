import type { FolioHolding } from '#/bank/portfolio/types';

/** Combines a scheme's folios into one holding. Yearly returns can't be added up, so the bank computes them. */
export function allFolios(folios: FolioHolding[], xirr?: number): FolioHolding {
  // If the bank doesn't know a figure of one folio, the sum of the others would look like the total.
  const total = (figure: (folio: FolioHolding) => number | undefined) =>
    folios.every(folio => figure(folio) !== undefined)
      ? folios.reduce((sum, folio) => sum + figure(folio)!, 0)
      : undefined;
  const invested = total(folio => folio.totalInvestedAmount);
  const gain = total(folio => folio.absoluteProfitLoss);
  // The bank may leave out a kind of gain that a folio doesn't have.
  const taxable = (kind: 'unrealizedShortTermCapitalGain' | 'unrealizedLongTermCapitalGain') =>
    gain === undefined ? undefined : total(folio => folio[kind] ?? 0);
  return {
    ...folios[0],
    serviceProviderAccountId: undefined,
    serviceProviderAccountNumber: undefined,
    serviceProviderAccountIsHeldAway: undefined,
    brokerType: undefined,
    quantity: total(folio => folio.quantity),
    totalInvestedAmount: invested,
    totalCurrentValue: total(folio => folio.totalCurrentValue),
    absoluteProfitLoss: gain,
    percentageProfitLoss: invested && gain ? (gain / invested) * 100 : undefined,
    xirr,
    unrealizedShortTermCapitalGain: taxable('unrealizedShortTermCapitalGain'),
    unrealizedLongTermCapitalGain: taxable('unrealizedLongTermCapitalGain'),
  };
}
