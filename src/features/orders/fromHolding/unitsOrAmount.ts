import { unitsAfter } from '../units';
import { amountAfter } from './entry';

/** How much of a holding an order takes: an amount, or so many units, or all of it. */
export interface Entry {
  /** 0: an amount, 1: units. */
  mode: 0 | 1;
  isAll: boolean;
  amount: string;
  unit: string;
  /** Somebody has typed since the field was empty. Before that nothing is wrong with it. */
  isTyped: boolean;
}

export const emptyEntry = (mode: Entry['mode'] = 0): Entry => ({
  mode,
  isAll: false,
  amount: '',
  unit: '',
  isTyped: false,
});

export function typedInto(entry: Entry, typed: string): Entry {
  const field = entry.mode ? 'unit' : 'amount';
  const text = (entry.mode ? unitsAfter : amountAfter)(typed, entry[field]);
  // What is refused leaves everything as it was.
  return text === entry[field] && typed !== '' ? entry : { ...entry, [field]: text, isTyped: true };
}
