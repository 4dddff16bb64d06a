import { useParams } from '#/core/navigation/navigation';
import { AccountNominees } from './selection/AccountNominees';
import { DepositNomineeChoice } from './selection/DepositNomineeChoice';

/** Chooses nominees: those of the account that is being opened, or the one of a deposit. */
export function NomineeDetails() {
  const { fdFlow } = useParams<'auth', 'nomineeDetails'>();
  return fdFlow ? <DepositNomineeChoice /> : <AccountNominees />;
}
