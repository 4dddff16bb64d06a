import { limitBrokenBy } from '#/components/global/fields/amount';
import { type Amounts, INVESTMENT_LIMITS } from '../goalMath';

export type ChosenKinds = Record<keyof Amounts, boolean>;

/** The amounts that count: those of the chosen kinds. */
export const investedOf = ({ sip, lumpsum }: Amounts, chosen: ChosenKinds): Amounts => ({
  sip: chosen.sip ? sip : 0,
  lumpsum: chosen.lumpsum ? lumpsum : 0,
});

export const INVESTMENT_KINDS = ['sip', 'lumpsum'] as const;

/**
 * Whether a kind is chosen, and every chosen kind has at least its minimum. Larger amounts are for the field and the
 * bank to check.
 */
export function isInvestable(amounts: Amounts, chosen: ChosenKinds) {
  const kinds = INVESTMENT_KINDS.filter(kind => chosen[kind]);
  return (
    kinds.length > 0 && kinds.every(kind => limitBrokenBy(amounts[kind], INVESTMENT_LIMITS[kind]) !== 'min')
  );
}
