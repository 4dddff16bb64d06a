import { lumpsumTransactionSubType, SIPTransactionSubType } from '#/core/constants';
import type { OrderResultParams } from '../orderTypes';

/** Each of these is tracked on a different screen. */
export type Tracked = 'sameDaySip' | 'sip' | 'lumpsum';

/** The kinds of orders to track. `today` is the day of the month, if SIPs are carried out today. */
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

/** SIPs that start later are in the calendar. Everything else is in the order history. */
export const trackingRoute = (kind?: Tracked) => (kind === 'sip' ? 'sip_calendar' : 'order_history');
