import { limitBrokenBy } from '#/components/global/fields/amount';
import type { Tenure } from '#/components/global/fields/tenure';
import type { TextKey } from '#/core/i18n/i18n';
import { frequencyOptions } from '../summary';
import { bosCodeOf, DEPOSIT_KINDS, type DepositKind } from './kinds';
import type { DepositOptions, InstructionName } from './options';
import { type DepositSimulationResult, maturityAmountOf, type QuoteRequest } from './quote';

const [onMaturity, monthly, quarterly] = frequencyOptions.map(({ value }) => value);
export const ON_MATURITY = onMaturity;

/** Deposits whose tenure is in days have a code of their own. They too pay their interest at the end. */
export function payoutText(payout?: string): TextKey {
  if (payout === monthly) return 'fd.monthly';
  return payout === quarterly ? 'fd.quarterly' : 'fd.on_maturity';
}

/** The amount that the customer receives at maturity. Interest that is paid out isn't part of it. */
export const amountAtMaturity = (
  { amount, payout }: { amount: number; payout?: string },
  quote: DepositSimulationResult,
) => (payoutText(payout) === payoutText(ON_MATURITY) ? maturityAmountOf(quote) : amount);

/**
 * What a customer has chosen so far. A new field also needs its place in `item.ts`: `configOf` sends it to the bank,
 * `initialForm` restores it, and `termsOf` tells whether the bank has accepted it.
 */
export interface DepositForm {
  kind: DepositKind;
  /** In rupees. For a recurring deposit, per month. */
  amount: number;
  tenure: Tenure;
  /** When interest is paid: a value of `frequencyOptions`. */
  payout: string;
  instruction?: InstructionName;
}

export const emptyForm = (kind: DepositKind): DepositForm => ({
  kind,
  ...DEPOSIT_KINDS[kind].start,
  payout: ON_MATURITY,
  instruction: kind === 'TD' ? 'doNoRenew' : undefined,
});

/** Whether the tenure is in days. Such a short deposit pays all its interest at the end. */
export const isDaysOnly = ({ year, month, day }: Tenure) => year === 0 && month === 0 && day > 6;

const isSameTenure = (one: Tenure, other: Tenure) =>
  one.year === other.year && one.month === other.month && one.day === other.day;

/** The index of the chosen preset, or -1. */
export const presetOf = ({ kind, tenure }: DepositForm) =>
  DEPOSIT_KINDS[kind].presets.findIndex(preset => isSameTenure(preset, tenure));

export function changeForm(form: DepositForm, change: Partial<Omit<DepositForm, 'kind'>>): DepositForm {
  const changed = { ...form, ...change };
  const hasSameTerms =
    changed.amount === form.amount &&
    changed.payout === form.payout &&
    isSameTenure(changed.tenure, form.tenure);
  if (form.kind !== 'FD' || hasSameTerms) return changed;
  const wasDaysOnly = isDaysOnly(form.tenure);
  if (isDaysOnly(changed.tenure)) {
    // If the customer has already chosen an instruction for such a deposit, a new amount doesn't change it.
    const chosen = wasDaysOnly ? form.instruction : undefined;
    return { ...changed, payout: ON_MATURITY, instruction: chosen ?? 'renewPrincipalAndInterest' };
  }
  const isPresetChosen = change.tenure && presetOf(changed) >= 0;
  // With other terms, the customer has to choose the instruction again. For a tenure in days, it was preselected.
  return isPresetChosen && !wasDaysOnly ? changed : { ...changed, instruction: undefined };
}

/** Interest can only be renewed if it isn't paid out. */
export function instructionsFor({ kind, payout }: DepositForm): InstructionName[] {
  if (kind === 'TD') return ['doNoRenew'];
  if (kind === 'RD') return ['maturityToAccount', 'maturityProceedsToFDPI', 'maturityProceedsToFDP'];
  const principal: InstructionName[] = ['renewPrincipal', 'doNoRenew'];
  return payout === ON_MATURITY ? ['renewPrincipalAndInterest', ...principal] : principal;
}

const isWithinLimits = ({ kind, amount }: DepositForm) => !limitBrokenBy(amount, DEPOSIT_KINDS[kind].limits);

/** Only whole rupees of the balance count. An unknown balance never counts as too small. */
export const exceedsBalance = (amount: number, balance?: number | null) =>
  typeof balance === 'number' && amount > Math.floor(balance);

export function depositAmountProblem(
  form: DepositForm,
  balance?: number | null,
): 'balance' | 'limits' | undefined {
  if (exceedsBalance(form.amount, balance)) return 'balance';
  return isWithinLimits(form) ? undefined : 'limits';
}

/** The bank's code for when interest is paid. A recurring deposit has none. */
export function payoutCode({ kind, tenure, payout }: DepositForm, options: DepositOptions) {
  if (kind === 'RD') return '';
  return isDaysOnly(tenure) ? options.DEPOSITDETAILSINTERESTPAYMENTFREQUENCY.DAYS.value : payout;
}

/** The request for a quote. Undefined while the amount isn't allowed. */
export function quoteRequest(form: DepositForm, options: DepositOptions): QuoteRequest | undefined {
  if (!isWithinLimits(form)) return undefined;
  const { kind, amount, tenure } = form;
  return {
    // For a recurring deposit, the bank expects the months that exceed the full years. For others, the whole tenure in
    // months.
    tenureInMonths: kind === 'RD' ? tenure.month : tenure.year * 12 + tenure.month,
    instrumentBosCode: bosCodeOf(kind, options),
    principalAmount: amount,
    interestPayment: payoutCode(form, options),
    tenureInYears: tenure.year,
    tenureInDays: tenure.day,
  };
}
