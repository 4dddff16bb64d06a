import { now } from '#/core/clock';
import { type Answer, send } from '../backend/send';
import { SecureStorageKeys, secureStorage } from '../session/secureStorage';
import { Config } from '../settings/config';
import { Urls } from '../settings/urls';
import { addSdkLog, clearSdkLogs, type SdkLogEntry } from '../store/app';
import { dispatch, getState } from '../store/state';
import { withoutSecrets } from './withoutSecrets';

export const EventType = {
  SCREEN: 'screen',
  CTA: 'cta',
  API: 'api',
  SDK: 'sdk',
  ERROR: 'error',
  LOG: 'log',
  WEBSOCKET: 'websocket',
} as const;

export const Events = { sdkInitialize: 'sdkInitialize' } as const;

/** So many events go to the bank at a time. */
const FULL = 50;
const TRIES = 4;

interface SdkLogBatch {
  mobileNumber: string;
  timestamp: number;
  environment: string;
  logs: SdkLogEntry[];
}

/** Notes what happened. The content settings say which kinds are kept; secrets never are. */
export function publishEvent(type: string = EventType.SDK, event = '', data: object = {}) {
  shareLogs(true);
  const entry = { event, ...(withoutSecrets(data) as object), type: type.toUpperCase() };
  dispatch(addSdkLog(entry));
}

const eventOf =
  (type: string) =>
  (event = '', data: object = {}) =>
    publishEvent(type, event, data);

export const screenEvent = eventOf(EventType.SCREEN);
export const clickEvent = eventOf(EventType.CTA);
export const apiEvent = eventOf(EventType.API);
export const errorEvent = eventOf(EventType.ERROR);
export const logEvent = eventOf(EventType.LOG);
export const sdkEvent = eventOf(EventType.SDK);

/** How a request went. */
export function answerEvent(path: string, { status: httpStatus, body, isOffline, responseTime }: Answer) {
  if (body) apiEvent(path, { httpStatus, ok: true, responseTime });
  else errorEvent(path, { httpStatus, isOffline });
}

/** Sends the notes to the bank. As long as nobody knows whose they are, they wait. */
export function shareLogs(onlyWhenFull = false) {
  const { user, app } = getState();
  if (!user.mobileNumber || (onlyWhenFull && app.sdkLogs.length < FULL)) return;
  const batch: SdkLogBatch = {
    mobileNumber: user.mobileNumber,
    timestamp: now(),
    environment: Config.environment,
    logs: app.sdkLogs,
  };
  dispatch(clearSdkLogs());
  syncLogs(batch);
}

/** Every try carries the same token: the closing passbook removes it meanwhile. No session, no log. */
async function syncLogs(body: SdkLogBatch) {
  const token = await secureStorage.get(SecureStorageKeys.token);
  for (let tries = 0; tries < TRIES; tries += 1) {
    const answer = await send(Urls.syncLogs, { method: 'POST', body, token });
    answerEvent(Urls.syncLogs, answer);
    if (answer.body || answer.isOffline || answer.status === 401) return;
  }
}
