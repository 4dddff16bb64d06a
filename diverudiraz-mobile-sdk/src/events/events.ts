import { now } from '#/core/clock';
import { EventType, eventFunctions } from '#/core/packages/packageEvents';
import { type Answer, failureOf, send } from '../backend/send';
import { SecureStorageKeys, secureStorage } from '../session/secureStorage';
import { Config } from '../settings/config';
import { Urls } from '../settings/urls';
import { addSdkLog, clearSdkLogs, type SdkLogEntry } from '../store/app';
import { dispatch, getState } from '../store/state';
import { redactSecrets } from './redactSecrets';

export { Events, EventType } from '#/core/packages/packageEvents';

/** The batch size: this many events go to the bank at once. */
const BATCH_SIZE = 50;
const MAX_TRIES = 4;

interface SdkLogBatch {
  mobileNumber: string;
  timestamp: number;
  environment: string;
  logs: SdkLogEntry[];
}

/** Logs an event, without secrets. The content settings say which types are logged. */
export function publishEvent(type: string = EventType.SDK, event = '', data: object = {}) {
  shareLogs(true);
  const entry = { event, ...(redactSecrets(data) as object), type: type.toUpperCase() };
  dispatch(addSdkLog(entry));
}

export const { screenEvent, clickEvent, apiEvent, errorEvent, logEvent, sdkEvent } =
  eventFunctions<object>(publishEvent);

/** Logs the outcome of a request. */
export function answerEvent(path: string, answer: Answer) {
  const { body, status: httpStatus, responseTime } = answer;
  if (body) apiEvent(path, { httpStatus, ok: true, responseTime });
  else errorEvent(path, failureOf(answer));
}

/** Sends the log to the bank, once the customer's number is known. */
export function shareLogs(onlyWhenFull = false) {
  const { user, app } = getState();
  if (!user.mobileNumber || (onlyWhenFull && app.sdkLogs.length < BATCH_SIZE)) return;
  const batch: SdkLogBatch = {
    mobileNumber: user.mobileNumber,
    timestamp: now(),
    environment: Config.environment,
    logs: app.sdkLogs,
  };
  dispatch(clearSdkLogs());
  syncLogs(batch);
}

type TokenRefresh = (expired: string) => Promise<string | undefined>;

let refreshExpiredToken: TokenRefresh = async () => undefined;

/** Called by the client. The client logs its calls here, so this module can't import it. */
export function setTokenRefresh(refresh: TokenRefresh) {
  refreshExpiredToken = refresh;
}

/**
 * Retries send the same token as the first try, because a closing passbook deletes it meanwhile. Without a session the
 * log is dropped.
 */
async function syncLogs(body: SdkLogBatch, newToken?: string) {
  const token = newToken ?? (await secureStorage.get(SecureStorageKeys.token));
  for (let tries = 0; tries < MAX_TRIES; tries += 1) {
    const answer = await send(Urls.syncLogs, { method: 'POST', body, token });
    answerEvent(Urls.syncLogs, answer);
    if (answer.body || answer.isOffline) return;
    if (answer.status !== 401) continue;
    const next = newToken ? undefined : await refreshExpiredToken(String(token));
    if (next) await syncLogs(body, next);
    return;
  }
}
