import { createContext } from 'react';
import type { RouteParams } from '#/core/routes';

/** How the calendar was opened last: one that is open already takes what it is opened with again. */
export const OpenedWith = createContext<RouteParams<'sip_calendar'> | undefined>(undefined);
