import type { InvestorNominee } from '#/bank/nominees/types';
import { roundOffDecimalNumber } from '#/core/money/money';

/** The shares of all chosen nominees have to add up to this. */
export const FULL_SHARE = 100;

/** Without rounding errors: 33.4, 33.3 and 33.3 are 100, not 99.99…. */
export const sumOfShares = (shares: number[]) =>
  roundOffDecimalNumber(
    shares.reduce((sum, share) => sum + share, 0),
    2,
  );

export const sharesOf = (nominees: InvestorNominee[]) => nominees.map(({ percentage = 0 }) => percentage);

export const areAllocated = (shares: number[]) => sumOfShares(shares) === FULL_SHARE && !shares.includes(0);
