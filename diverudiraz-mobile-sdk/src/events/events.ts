import { now } from '#/core/clock';
import { EventType, eventFunctions } from '#/core/packageEvents';
import { type Answer, failureOf, send } from '../backend/send';
import { SecureStorageKeys, secureStorage } from '../session/secureStorage';
import { Config } from '../settings/config';
import { Urls } from '../settings/urls';
import { addSdkLog, clearSdkLogs, type SdkLogEntry } from '../store/app';
import { dispatch, getState } from '../store/state';
import { withoutSecrets } from './withoutSecrets';

export { Events, EventType } from '#/core/packageEvents';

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

export const { screenEvent, clickEvent, apiEvent, errorEvent, logEvent, sdkEvent } =
  eventFunctions<object>(publishEvent);

/** How a request went. */
export function answerEvent(path: string, answer: Answer) {
  const { body, status: httpStatus, responseTime } = answer;
  if (body) apiEvent(path, { httpStatus, ok: true, responseTime });
  else errorEvent(path, failureOf(answer));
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

type Renewal = (expired: string) => Promise<string | undefined>;

let renewToken: Renewal = async () => undefined;

/** The client, whose calls are noted here, hands over how it renews a session. */
export function renewTokensBy(renewal: Renewal) {
  renewToken = renewal;
}

/** Every try carries the same token: the closing passbook removes it meanwhile. No session, no log. */
async function syncLogs(body: SdkLogBatch, renewed?: string) {
  const token = renewed ?? (await secureStorage.get(SecureStorageKeys.token));
  for (let tries = 0; tries < TRIES; tries += 1) {
    const answer = await send(Urls.syncLogs, { method: 'POST', body, token });
    answerEvent(Urls.syncLogs, answer);
    if (answer.body || answer.isOffline) return;
    if (answer.status !== 401) continue;
    const next = renewed ? undefined : await renewToken(String(token));
    if (next) await syncLogs(body, next);
    return;
  }
}
