import { lumpsumTransactionSubType, SIPTransactionSubType } from '#/core/constants';
import type { OrderResultParams } from '../orderTypes';

/** Orders that are tracked in a place of their own. */
export type Tracked = 'sameDaySip' | 'sip' | 'lumpsum';

/** Which kinds an order holds. `today`: the day of the month, when it is one on which SIPs are carried out. */
export function trackedKinds(
  { confirmCart, allTransactionTypeIds = [], hasSipToday = true }: OrderResultParams,
  today?: number,
): Tracked[] {
  const days = (confirmCart?.orderItems ?? [])
    .map(({ orderItemDetails }) => orderItemDetails?.systematicMethod?.frequencyDay)
    .filter(day => day !== undefined);
  const isSameDay = hasSipToday && today !== undefined && days.includes(today);
  const isLater =
    days.some(day => day !== today) || (allTransactionTypeIds.includes(SIPTransactionSubType) && !isSameDay);
  const kinds = {
    sameDaySip: isSameDay,
    sip: isLater,
    lumpsum: allTransactionTypeIds.includes(lumpsumTransactionSubType),
  };
  return (Object.keys(kinds) as Tracked[]).filter(kind => kinds[kind]);
}

/** Plans that begin later stand in the calendar; what is carried out now, in the order history. */
export const trackingRoute = (kind?: Tracked) => (kind === 'sip' ? 'sip_calendar' : 'order_history');
