import { createContext } from 'react';
import type { RouteParams } from '#/core/navigation/routes';

/** The parameters with which the calendar was last opened. It may already be open when it gets new ones. */
export const CalendarParamsContext = createContext<RouteParams<'sip_calendar'> | undefined>(undefined);
