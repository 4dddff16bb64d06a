import type { AxiosError, AxiosResponse } from 'axios';
import type { PrmErrorMessage } from '../events';

/**
 * What others do around a call. The client knows none of them: the session, the remote documents and the
 * developer console register at start-up.
 */
interface HttpHooks {
  /** A 401. What this gives is what the caller gets. */
  unauthorised(failure: AxiosError): Promise<unknown>;
  /** The session is over. */
  sessionExpired(): void;
  /** The customer signed in on another phone: the token counts no more. */
  signedInElsewhere(token: string, message?: string): void;
  /** The text of an open maintenance window, else an empty one. */
  maintenanceMessage(): Promise<string>;
  prmMessage(): Promise<PrmErrorMessage | undefined>;
  userArrived(userId: number): void;
  /** Test builds may send a call elsewhere. */
  rewritePath(path: string): string;
  logReply(reply: AxiosResponse): void;
  logFailure(failure: AxiosError): void;
}

const nothing = () => {};

export const httpHooks: HttpHooks = {
  unauthorised: async () => undefined,
  sessionExpired: nothing,
  signedInElsewhere: nothing,
  maintenanceMessage: async () => '',
  prmMessage: async () => undefined,
  userArrived: nothing,
  rewritePath: path => path,
  logReply: nothing,
  logFailure: nothing,
};

export const registerHttpHooks = (hooks: Partial<HttpHooks>) => void Object.assign(httpHooks, hooks);
