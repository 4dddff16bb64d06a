import type { Tenure } from '#/components/global/fields/tenure';
import { list, needed, number, type Read, record, text } from '#/core/records';
import { intrestRateDifference } from '../summary';

/** From which tenure on the bank pays more: "2Years 0Months 0Days". */
const Slabs = list(record({ tenureSlab: needed(text), rate: needed(number) }));

/** The slabs of the remote configuration. */
export const InterestTenures = record({ FD: Slabs, RD: Slabs });
export type InterestTenures = Read<typeof InterestTenures>;

/** The bank counts 360 days a year here, and 30 a month. */
const daysIn = ({ year, month, day }: Tenure) => year * 360 + month * 30 + day;

function tenureIn(slab: string): Tenure {
  const part = (unit: string) => {
    const piece = slab.split(' ').findLast(one => one.includes(unit));
    return (piece && Number.parseInt(piece, 10)) || 0;
  };
  return { year: part('Years'), month: part('Months'), day: part('Days') };
}

/** The nearest longer tenure that has a slab of its own, when it earns more than the current one. */
export function betterTenure(slabs: InterestTenures['FD'] = [], tenure: Tenure, rate?: number) {
  const longer = slabs
    .map(slab => ({ ...slab, tenure: tenureIn(slab.tenureSlab) }))
    .map(slab => ({ ...slab, extraDays: daysIn(slab.tenure) - daysIn(tenure) }))
    .filter(({ extraDays }) => extraDays > 0)
    // Of two that are equally near the first one stays first.
    .sort((a, b) => a.extraDays - b.extraDays);
  if (!longer.length || rate === undefined) return undefined;
  const [{ extraDays, tenure: next, rate: nextRate }] = longer;
  const extraRate = intrestRateDifference(nextRate, rate);
  return extraRate > 0 ? { tenure: next, extraDays, extraRate } : undefined;
}
