import { createContext } from 'react';
import type { RouteParams } from '#/core/navigation/routes';

/** The last parameters of the calendar. It may already be open when it gets new ones. */
export const OpenedWithContext = createContext<RouteParams<'sip_calendar'> | undefined>(undefined);
