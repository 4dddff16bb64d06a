// Constants that nothing in this repository uses. They stay because others know their names.

/** The statuses of the aggregator's answers. Only the request for a sign-in code has another one: "SEND". */
export const SocketMessageStatus = {
  SUCCESS: 'SUCCESS',
  FAILURE: 'FAILURE',
  RECORD_NOT_FOUND: 'RECORD-NOT-FOUND',
} as const;

export const ErrorType = {
  API: 'api',
  SESSION_EXPIRED: 'sessionExpired',
  MAINTAINENCE: 'maintainence',
  INTERNET: 'internet',
} as const;

/** The number of each kind's card, and the kind for each number. */
export const FlowType = { CASA: '1', EQUITY: '2', 1: 'CASA', 2: 'EQUITY' } as const;
