import axios, { type AxiosRequestConfig } from 'axios';
import { after, monotonicNow } from '#/core/clock';
import { apiEvent, errorEvent } from '../events/events';
import { currentToken, isOurToken, renewToken } from '../session/tokenRefresh';
import { getEnvConfig } from '../settings/config';

const LIMIT = 30_000;

export interface Success<Data = unknown> {
  success: true;
  header: unknown;
  httpStatus: number;
  ok: true;
  data: Data;
  /** Seconds. */
  responseTime: number;
}

export interface Failure {
  success: false;
  /** Absent when there was no answer, or none that could be read. */
  httpStatus?: number;
  message?: string | number;
}

/** The page that a failure ends on. */
export const errorPageFor = ({ httpStatus }: Failure) => (httpStatus === 401 ? 'sessionExpired' : 'api');

export type Result<Data = unknown> = Success<Data> | Failure;

/** The package's calls come without the app's own headers. */
export async function send(config: AxiosRequestConfig) {
  const stop = new AbortController();
  const cancel = after(LIMIT, () => stop.abort());
  try {
    const asIs = (text: string) => text;
    const asText = { responseType: 'text', transformRequest: asIs, transformResponse: asIs } as const;
    return await axios.request<string>({ ...config, ...asText, signal: stop.signal });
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

/** For the log: what the bank answered, or what came in the way of an answer. */
const reasonOf = (error: unknown) => (axios.isAxiosError(error) && error.response?.data) || String(error);

interface Question {
  method: string;
  path: string;
  body?: object;
  read?: (text: string) => unknown;
}

async function attempt({ method, path, body, read = JSON.parse }: Question, token: string): Promise<Result> {
  const { domain, baseUrl } = getEnvConfig();
  const began = monotonicNow();
  // A report may still run when its customer has left. It must not be logged for the next one.
  const note = (event: typeof apiEvent, details?: object) => isOurToken(token) && event(path, details);
  note(apiEvent, body);
  try {
    const reply = await send({
      method,
      url: path.startsWith('http') ? path : domain + baseUrl + path,
      // Never undefined: without a body the content type would be left out too.
      data: body ? JSON.stringify(body) : '',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        'X-Auth-Kelvane': `Bearer ${token}`,
      },
    });
    const data = read(reply.data);
    const outcome = {
      httpStatus: reply.status,
      ok: true,
      responseTime: (monotonicNow() - began) / 1000,
    } as const;
    note(apiEvent, outcome);
    return { success: true, header: reply.headers, data, ...outcome };
  } catch (error) {
    const failure = failureOf(error);
    note(errorEvent, { ...failure, message: reasonOf(error) });
    return failure;
  }
}

/** Calls the bank's back-end, with one retry when the token had run out. Never throws: `success` tells how it went. */
async function call(question: Question, token: string): Promise<Result> {
  const asked = currentToken(token);
  const result = await attempt(question, asked);
  if (result.success || result.httpStatus !== 401) return result;
  const renewed = await renewToken(asked);
  return renewed ? attempt(question, renewed) : result;
}

export const fetchService = {
  get: (path: string, token: string) => call({ method: 'GET', path }, token),
  post: (path: string, token: string, body: object) => call({ method: 'POST', path, body }, token),
  /** Its answer is whether it was taken; there may be nothing to read. */
  put: (path: string, token: string, body: object) =>
    call({ method: 'PUT', path, body, read: text => text }, token),
};
