import mitt from 'mitt';
import { needed, type Read, record, text } from './records';

/** What to tell a customer whose request was stopped for their safety. */
export const PrmErrorMessage = record({
  title: needed(text),
  description: needed(text),
  /** The address to write to. */
  bodyMessage: text,
});
export type PrmErrorMessage = Read<typeof PrmErrorMessage>;

/** The app's event bus, for news that concerns all of it. */
export const appEvents = mitt<{
  prm_error_event: PrmErrorMessage;
  maintenance_event: string;
  api_response_log: unknown[];
}>();
