import { ThreatWarnings } from '#/features/threats/ThreatWarnings';
import { ItemRemoval } from './items/ItemRemoval';
import { OrderSheets } from './OrderSheets';
import type { CartReview } from './useCartReview';

interface ReviewSheetsProps extends Pick<CartReview, 'orderFlow'> {
  removal: Pick<CartReview['removal'], 'open'>;
}

/** The sheets that `useCartReview` needs, and the warnings of threats to the phone. */
export const ReviewSheets = ({ orderFlow, removal }: ReviewSheetsProps) => (
  <>
    <OrderSheets {...orderFlow} />
    <ItemRemoval {...removal} />
    <ThreatWarnings />
  </>
);
