import mitt from 'mitt';
import { type Infer, object, required, string } from './schema';

/** What to tell a customer whose request was blocked for their safety. */
export const PrmErrorMessage = object({
  title: required(string),
  description: required(string),
  /** The email address to write to. */
  bodyMessage: string,
});
export type PrmErrorMessage = Infer<typeof PrmErrorMessage>;

/** The app's event bus, for events that concern the whole app. */
export const appEvents = mitt<{
  prm_error_event: PrmErrorMessage;
  maintenance_event: string;
  api_response_log: unknown[];
}>();
