import axios, { type AxiosRequestConfig } from 'axios';
import { after, monotonicNow } from '#/core/clock';
import { apiEvent, errorEvent } from '../events/events';
import { currentToken, isOurToken, refreshExpiredToken } from '../session/tokenRefresh';
import { getEnvConfig } from '../settings/config';

const TIMEOUT = 30_000;

export interface Success<Data = unknown> {
  success: true;
  header: unknown;
  httpStatus: number;
  ok: true;
  data: Data;
  /** In seconds. */
  responseTime: number;
}

export interface Failure {
  success: false;
  /** Absent if there was no answer, or only an unreadable one. */
  httpStatus?: number;
  message?: string | number;
}

/** The error page to show for a failure. */
export const errorPageFor = ({ httpStatus }: Failure) => (httpStatus === 401 ? 'sessionExpired' : 'api');

export type Result<Data = unknown> = Success<Data> | Failure;

/** Sends a request. It doesn't use the app's client, because that would add the app's own headers. */
export async function sendHttpRequest(config: AxiosRequestConfig) {
  const controller = new AbortController();
  const cancel = after(TIMEOUT, () => controller.abort());
  try {
    const asIs = (text: string) => text;
    const asText = { responseType: 'text', transformRequest: asIs, transformResponse: asIs } as const;
    return await axios.request<string>({ ...config, ...asText, signal: controller.signal });
  } finally {
    cancel();
  }
}

function failureOf(error: unknown): Failure {
  if (!axios.isAxiosError(error)) return { success: false };
  const httpStatus = error.response?.status;
  if (httpStatus === 401) return { success: false, httpStatus, message: httpStatus };
  if (error.code === 'ERR_NETWORK') return { success: false, message: 'Network request failed' };
  return { success: false, httpStatus };
}

/** For the log: the bank's answer, or the error if there was none. */
const reasonOf = (error: unknown) => (axios.isAxiosError(error) && error.response?.data) || String(error);

interface RequestOptions {
  method: string;
  path: string;
  body?: object;
  parse?: (text: string) => unknown;
}

async function sendAndLog(
  { method, path, body, parse = JSON.parse }: RequestOptions,
  token: string,
): Promise<Result> {
  const { domain, baseUrl } = getEnvConfig();
  const startedAt = monotonicNow();
  // A report may still be running after its customer has left. It must not end up in the log of the next one.
  const log = (event: typeof apiEvent, details?: object) => isOurToken(token) && event(path, details);
  log(apiEvent, body);
  try {
    const reply = await sendHttpRequest({
      method,
      url: path.startsWith('http') ? path : domain + baseUrl + path,
      // Never undefined: without a body the content type would be dropped, too.
      data: body ? JSON.stringify(body) : '',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        'X-Auth-Kelvane': `Bearer ${token}`,
      },
    });
    const data = parse(reply.data);
    const outcome = {
      httpStatus: reply.status,
      ok: true,
      responseTime: (monotonicNow() - startedAt) / 1000,
    } as const;
    log(apiEvent, outcome);
    return { success: true, header: reply.headers, data, ...outcome };
  } catch (error) {
    const failure = failureOf(error);
    log(errorEvent, { ...failure, message: reasonOf(error) });
    return failure;
  }
}

/**
 * Calls the bank's back-end. If the token has expired, it is refreshed, and the call retried once. Never throws: check
 * `success`.
 */
async function call(request: RequestOptions, token: string): Promise<Result> {
  const sentToken = currentToken(token);
  const result = await sendAndLog(request, sentToken);
  if (result.success || result.httpStatus !== 401) return result;
  const newToken = await refreshExpiredToken(sentToken);
  return newToken ? sendAndLog(request, newToken) : result;
}

export const fetchService = {
  get: (path: string, token: string) => call({ method: 'GET', path }, token),
  post: (path: string, token: string, body: object) => call({ method: 'POST', path, body }, token),
  /** Only the status of the answer counts. Its body may be empty. */
  put: (path: string, token: string, body: object) =>
    call({ method: 'PUT', path, body, parse: text => text }, token),
};
