import { useParams } from '#/core/navigation';
import { DematAccountPage } from './account/DematAccountPage';
import { useLatest } from './useDematStatement';

/** The account that was chosen from several. */
export function DematAccountDetails() {
  const { dematData } = useParams<'dematAccountDetails'>();
  return <DematAccountPage account={useLatest(dematData)} />;
}
