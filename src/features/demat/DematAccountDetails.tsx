import { useParams } from '#/core/navigation/navigation';
import { DematAccountPage } from './account/DematAccountPage';
import { useLatestAccount } from './useDematStatement';

/** One account, chosen from the list. */
export function DematAccountDetails() {
  const { dematData } = useParams<'dematAccountDetails'>();
  return <DematAccountPage account={useLatestAccount(dematData)} />;
}
