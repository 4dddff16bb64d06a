import { DPSCUnsecureNetworkModal } from '#/features/threats/DPSCUnsecureNetworkModal';
import { MaliciousModal } from '#/features/threats/MaliciousModal';
import { ItemRemoval } from './items/ItemRemoval';
import { OrderSheets } from './OrderSheets';
import type { CartReview } from './useCartReview';

interface ReviewSheetsProps extends Pick<CartReview, 'path' | 'mayWarnOfApps' | 'setMayWarnOfApps'> {
  removal: Pick<CartReview['removal'], 'open'>;
  /** The screen has another sheet open. */
  isScreenAsking: boolean;
}

/** The sheets that `useCartReview` needs, and the warnings of threats to the phone. */
export function ReviewSheets(props: ReviewSheetsProps) {
  const { path, removal, mayWarnOfApps, setMayWarnOfApps, isScreenAsking } = props;
  const isAsking = isScreenAsking || path.isAsking || removal.open !== null;
  return (
    <>
      <OrderSheets {...path} />
      <ItemRemoval {...removal} />
      <DPSCUnsecureNetworkModal />
      <MaliciousModal canShow={mayWarnOfApps && !isAsking} setCanShow={setMayWarnOfApps} />
    </>
  );
}
