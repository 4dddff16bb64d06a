import { limitBrokenBy } from '#/components/global/fields/amount';
import { type Amounts, INVESTMENT_LIMITS } from '../goalMath';

export type Choice = Record<keyof Amounts, boolean>;

/** What is invested of the amounts: those of the kinds that are chosen. */
export const investedOf = ({ sip, lumpsum }: Amounts, chosen: Choice): Amounts => ({
  sip: chosen.sip ? sip : 0,
  lumpsum: chosen.lumpsum ? lumpsum : 0,
});

const KINDS = ['sip', 'lumpsum'] as const;

/** At least one kind is chosen, and each with enough. Too much says so itself, and is for the bank to judge. */
export function isInvestable(amounts: Amounts, chosen: Choice) {
  const kinds = KINDS.filter(kind => chosen[kind]);
  return (
    kinds.length > 0 && kinds.every(kind => limitBrokenBy(amounts[kind], INVESTMENT_LIMITS[kind]) !== 'min')
  );
}
