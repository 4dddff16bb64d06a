import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { fetched } from '#/components/global/fetched';
import { journey } from '#/components/global/journey';
import type { RouteParams } from '#/core/routes';
import { SipCalendarList } from './list/SipCalendarList';
import { OpenedWith } from './OpenedWith';

const Screens = journey<'sip_calendar'>({
  my_sip_list: SipCalendarList,
  sip_details: fetched(async () => (await import('./details/SipDetails')).SipDetails),
  calendar_filter: fetched(async () => (await import('./list/CalendarFilter')).CalendarFilter),
});

/** The customer's systematic plans. */
export function SipCalendarStack() {
  const params = useRoute().params as RouteParams<'sip_calendar'> | undefined;
  const [entry, setEntry] = useState(params);
  // Parameters with a `screen` only navigate inside this stack, and don't open the calendar anew.
  if (params !== entry && !(params && 'screen' in params)) setEntry(params);
  return (
    <OpenedWith value={entry}>
      <Screens />
    </OpenedWith>
  );
}
