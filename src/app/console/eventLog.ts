import { log } from './newestFirst';

/** An event, as an analytics service would receive it. */
export interface LoggedEvent {
  eventType: string;
  title: string;
  content: object;
}

export const eventResponseLog: LoggedEvent[] = [];

export const logEventResponseForOculon = (eventType: string, title: string, content: object) =>
  log(eventResponseLog, { eventType, title, content });
