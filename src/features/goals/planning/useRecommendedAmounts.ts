import { useState } from 'react';
import type { Amounts } from '../goalMath';
import type { Choice } from './investedAmounts';
import { useSipLumpsum } from './queries';

const AT_FIRST: Choice = { sip: true, lumpsum: false };

/** What the bank recommends to reach a goal, until the customer types other amounts; and which of the two they want. */
export function useRecommendedAmounts(profileId?: number, tenureMonths?: number, goalAmount?: number) {
  const { recommendation, load } = useSipLumpsum(profileId, tenureMonths, goalAmount);
  const [chosen, setChosen] = useState(AT_FIRST);
  /** What was typed goes when another profile recommends other amounts. */
  const [typed, setTyped] = useState<Partial<Amounts> & { profileId?: number }>({});
  const [isEdited, setIsEdited] = useState(false);

  const edits = typed.profileId === profileId ? typed : {};
  const amounts: Amounts = {
    sip: edits.sip ?? Math.trunc(recommendation?.monthlySIPNeeded ?? 0),
    lumpsum: edits.lumpsum ?? Math.trunc(recommendation?.lumpsumNeeded ?? 0),
  };
  const edit = (change: Partial<Amounts>) => {
    setIsEdited(true);
    setTyped({ ...edits, ...change, profileId });
  };
  const toggle = (kind: keyof Amounts) => setChosen({ ...chosen, [kind]: !chosen[kind] });
  const reset = () => {
    setTyped({});
    setChosen(AT_FIRST);
  };
  return { recommendation, load, amounts, chosen, isEdited, edit, toggle, reset };
}
