import { AccountNominees } from './selection/AccountNominees';

/** The nominee step of opening an account. */
export const NomineeDetails = AccountNominees;
