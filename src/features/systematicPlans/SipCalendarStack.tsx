import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { lazyComponent } from '#/components/global/lazyComponent';
import type { RouteParams } from '#/core/navigation/routes';
import { CalendarParamsContext } from './CalendarParamsContext';
import { SipCalendarList } from './list/SipCalendarList';

const Screens = createJourneyNavigator<'sip_calendar'>({
  my_sip_list: SipCalendarList,
  sip_details: lazyComponent(async () => (await import('./details/SipDetails')).SipDetails),
  calendar_filter: lazyComponent(async () => (await import('./list/CalendarFilter')).CalendarFilter),
});

/** The customer's systematic plans. */
export function SipCalendarStack() {
  const params = useRoute().params as RouteParams<'sip_calendar'> | undefined;
  const [openingParams, setOpeningParams] = useState(params);
  // Parameters with a `screen` only navigate inside this stack, and don't reopen the calendar.
  if (params !== openingParams && !(params && 'screen' in params)) setOpeningParams(params);
  return (
    <CalendarParamsContext value={openingParams}>
      <Screens />
    </CalendarParamsContext>
  );
}
