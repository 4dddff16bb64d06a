import mitt from 'mitt';

/** The server's message about a request that was stopped for the customer's safety. */
export interface PrmErrorMessage {
  title: string;
  description: string;
  /** The address to write to. */
  bodyMessage: string;
}

/** News that concerns the whole app. */
export const appEvents = mitt<{
  prm_error_event: PrmErrorMessage;
  maintenance_event: string;
  api_response_log: unknown[];
}>();
