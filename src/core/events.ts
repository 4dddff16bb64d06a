import mitt from 'mitt';
import { needed, type Read, record, text } from './records';

/** The server's message about a request that was stopped for the customer's safety. */
export const PrmErrorMessage = record({
  title: needed(text),
  description: needed(text),
  /** The address to write to. */
  bodyMessage: text,
});
export type PrmErrorMessage = Read<typeof PrmErrorMessage>;

/** News that concerns the whole app. */
export const appEvents = mitt<{
  prm_error_event: PrmErrorMessage;
  maintenance_event: string;
  api_response_log: unknown[];
}>();
