import axios, {
  AxiosError,
  type AxiosResponse,
  CanceledError,
  type InternalAxiosRequestConfig,
  isCancel,
} from 'axios';
import { selectedBaseUrl } from '#/platform/build';
import { deviceInfo } from '#/platform/deviceInfo';
import { isConnected } from '#/platform/network';
import { accountIdNotFound } from '../account';
import { PRM_ERROR_CODE } from '../constants';
import { crashLevel, extractApiName, logBreadcrumb } from '../crash';
import { API_ENDPOINTS } from '../endpoints';
import { errors, Refusal } from '../errors';
import { appEvents } from '../events';
import { appI18n, getUpdatedLangHeaders } from '../i18n';
import { presence } from '../presence';
import { updateFirebaseLog } from '../remoteConfigLog';
import { currentToken } from '../session/tokens';
import { useStore } from '../store';
import { showErrorToast } from '../toasts';
import { bankHeaders } from './bankHeaders';
import { decodeStr } from './entities';
import { httpHooks } from './hooks';
import { type ApiErrorBody, outcomeOf } from './outcome';
import { queryText } from './query';

axios.defaults.paramsSerializer = { serialize: queryText };
// An answer that takes longer isn't coming, and the customer has to be told.
axios.defaults.timeout = 60_000;
// The bank knows a customer by their token, not by a cookie. Looking for one would hold up each call.
axios.defaults.withXSRFToken = false;
// A phone would send and keep them unasked: the next customer would show those of the last.
axios.defaults.withCredentials = false;

/** For calls that may take longer: files go over slow lines, and the bank takes its time to make a report. */
export const NO_LIMIT = 0;

/**
 * The one way to the bank's back-end. Mind that a call that resolves has not always succeeded: offline, a 500
 * and some refusals resolve without a body. `bodyOf` sorts that out.
 */
export const Api = axios.create({ baseURL: selectedBaseUrl });

/** What a call resolves with that never left the phone: offline, or about a customer without an account. */
export const NEVER_SENT = { data: null } as const;

export const commonHeaders = () => ({
  source: 'mobile',
  version: deviceInfo.version,
  'Accept-Language': appI18n.language,
  locale: appI18n.language,
});

/** Connected or not; undefined when the phone doesn't know. A phone that can't say is taken to be online. */
export async function networkConected(): Promise<boolean | undefined> {
  try {
    return await isConnected();
  } catch {
    return true;
  }
}

type Config = InternalAxiosRequestConfig & { isAskerIn?: () => boolean };

/**
 * Whoever asked may have left, and the next customer be in. They are owed no answer: what follows it, another order or a
 * note in the store, would be done in the next one's name.
 */
const hasAskerLeft = (config?: Config) => config?.isAskerIn?.() === false;

async function requestHandler(config: Config) {
  // A call that is sent again is still theirs who asked first.
  config.isAskerIn ??= presence();
  if (!(await networkConected())) {
    showErrorToast(errors.NoInternetConnectionPleaseRefresh);
    throw new CanceledError('Network Error', config);
  }
  const path = config.url ?? '';
  const name = extractApiName(path);
  if (name) logBreadcrumb(`${name} called`, crashLevel.endpoint);
  // A path built with a missing id must never reach the bank.
  if (path.includes('undefined')) throw new AxiosError(errors.SessionExpiredError, undefined, config);
  if (path.includes(accountIdNotFound)) throw new CanceledError(undefined, config);

  config.headers.set({ ...commonHeaders(), ...getUpdatedLangHeaders() });
  // A path may be an address elsewhere. A call that is sent again still carries the old token.
  const { authorization = null } = await bankHeaders(Api.getUri({ url: path }));
  // The keychain is slow: this may be the next customer's token.
  if (hasAskerLeft(config)) throw new CanceledError(undefined, config);
  config.headers.set('authorization', authorization);
  config.url = httpHooks.rewritePath(path);
  return config;
}

function responseHandler(reply: AxiosResponse) {
  httpHooks.logReply(reply);
  if (hasAskerLeft(reply.config)) return undefined as never;
  const path = reply.config.url ?? '';
  const isJson = String(reply.headers['content-type'] ?? '').includes('application/json');
  // The KYC form is a page of markup: decoding its texts would turn them into live markup.
  if (isJson && !path.includes(API_ENDPOINTS.verifyPan)) reply.data = decodeStr(reply.data);
  if (path.includes(API_ENDPOINTS.fetchUserDetailsByToken)) httpHooks.userArrived(reply.data?.id);
  return reply;
}

async function responseErrorHandler(failure: AxiosError<{ error?: ApiErrorBody }>) {
  httpHooks.logFailure(failure);
  if (hasAskerLeft(failure.config)) return undefined;
  if (isCancel(failure)) return NEVER_SENT;

  const name = extractApiName(failure.config?.url ?? '');
  const reason = failure.message ? `with error ${failure.message}` : '';
  if (name) logBreadcrumb(`${name} failed ${reason}`, crashLevel.apiError);

  const status = failure.response?.status;
  const error = failure.response?.data?.error;
  const token = await currentToken();
  const outcome = outcomeOf(status, error, Boolean(token));

  if (failure.message === errors.SessionExpiredError || outcome === 'session-expired') {
    const sentToken = failure.config?.headers.get('authorization');
    // The session that the call belonged to is over; another one may have begun.
    if (sentToken && sentToken !== token) return undefined;
    return httpHooks.sessionExpired();
  }
  const isTold = error?.extra?.systemcode === PRM_ERROR_CODE && (await announcePrm());
  // The notice says all there is to say.
  if (status && status >= 500 && (await announceMaintenance())) return { data: null };

  switch (outcome) {
    case 'unauthorised':
      return httpHooks.unauthorised(failure);
    case 'signed-in-elsewhere':
      if (token && failure.response?.headers['expired-token'] === token) {
        httpHooks.signedInElsewhere(token, error?.message);
      }
      return;
    case 'fail-with-message':
      throw Object.assign(new Refusal(error?.message), { isTold });
    case 'retry-later':
      throw new Error(errors.RetryLaterError);
    case 'fail-with-body':
      throw error;
    default:
      return failure;
  }
}

/** Tells the customer in a sheet that the bank has stopped a request; false when there is nothing to say there. */
async function announcePrm(): Promise<boolean> {
  const message = await httpHooks.prmMessage();
  if (!message) return false;
  appEvents.emit('prm_error_event', message);
  updateFirebaseLog({ key: 'Message', value: message });
  return useStore.getState().isPrmFeatureEnabled;
}

/** Tells the app of an open maintenance window; false when there is none. */
async function announceMaintenance(): Promise<boolean> {
  const message = await httpHooks.maintenanceMessage();
  if (!message) return false;
  appEvents.emit('maintenance_event', message);
  updateFirebaseLog({ key: 'Maintenance', value: message });
  return true;
}

Api.interceptors.request.use(requestHandler);
Api.interceptors.response.use(responseHandler, responseErrorHandler as never);
