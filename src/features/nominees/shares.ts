import type { InvestorNominee } from '#/bank/nominees/types';

/** The shares of all chosen nominees have to add up to this. */
export const WHOLE = 100;

export const totalOf = (shares: number[]) => shares.reduce((sum, share) => sum + share, 0);

export const sharesOf = (nominees: InvestorNominee[]) => nominees.map(({ percentage = 0 }) => percentage);

export const areAllocated = (shares: number[]) => totalOf(shares) === WHOLE && !shares.includes(0);
