import { useState } from 'react';
import type { Amounts } from '../goalMath';
import type { ChosenKinds } from './investedAmounts';
import { useSipLumpsum } from './queries';

const INITIAL_CHOICE: ChosenKinds = { sip: true, lumpsum: false };

/**
 * The amounts for a goal, and which of the two kinds are chosen. They are the bank's recommendation until the customer
 * types others.
 */
export function useRecommendedAmounts(profileId?: number, tenureMonths?: number, goalAmount?: number) {
  const { recommendation, load } = useSipLumpsum(profileId, tenureMonths, goalAmount);
  const [chosen, setChosen] = useState(INITIAL_CHOICE);
  /** Typed amounts are dropped when the customer changes the risk profile, which has another recommendation. */
  const [typed, setTyped] = useState<Partial<Amounts> & { profileId?: number }>({});
  const [isEdited, setIsEdited] = useState(false);

  const current = (edits: typeof typed) => (edits.profileId === profileId ? edits : {});
  const edits = current(typed);
  const amounts: Amounts = {
    sip: edits.sip ?? Math.trunc(recommendation?.monthlySIPNeeded ?? 0),
    lumpsum: edits.lumpsum ?? Math.trunc(recommendation?.lumpsumNeeded ?? 0),
  };
  const edit = (change: Partial<Amounts>) => {
    setIsEdited(true);
    setTyped(before => ({ ...current(before), ...change, profileId }));
  };
  const toggle = (kind: keyof Amounts) => setChosen({ ...chosen, [kind]: !chosen[kind] });
  const reset = () => {
    setTyped({});
    setChosen(INITIAL_CHOICE);
  };
  return { recommendation, load, amounts, chosen, isEdited, edit, toggle, reset };
}
