import type { InvestorNominee } from '#/bank/nominees/types';

/** The shares of all chosen nominees have to add up to this. */
export const FULL_SHARE = 100;

export const sumOfShares = (shares: number[]) => shares.reduce((sum, share) => sum + share, 0);

export const sharesOf = (nominees: InvestorNominee[]) => nominees.map(({ percentage = 0 }) => percentage);

export const areAllocated = (shares: number[]) => sumOfShares(shares) === FULL_SHARE && !shares.includes(0);
