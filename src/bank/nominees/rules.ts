import { type DateValue, diffDateFromCurrent, isMomentObj } from '#/core/dates/dates';
import type { InvestorNominee } from './types';

export const ADULT_AGE = 18;

/** In whole years. NaN without a date. */
export const ageOf = (dateOfBirth: DateValue) =>
  isMomentObj(dateOfBirth) ? diffDateFromCurrent(dateOfBirth, 'years') : Number.NaN;

export const isMinor = ({ dateOfBirth }: Pick<InvestorNominee, 'dateOfBirth'>) =>
  ageOf(dateOfBirth) < ADULT_AGE;
