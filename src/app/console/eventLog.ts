import { prependToLog } from './newestFirst';

/** An event, as an analytics service would receive it. */
export interface LoggedEvent {
  eventType: string;
  title: string;
  content: object;
}

export const eventResponseLog: LoggedEvent[] = [];

export const logEventResponseForOculon = (eventType: string, title: string, content: object) =>
  prependToLog(eventResponseLog, { eventType, title, content });
