import axios, {
  type AxiosError,
  AxiosHeaders,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { now } from '#/core/clock';
import { appEvents } from '#/core/events';
import { prependToLog } from '../newestFirst';

/** An API call, as testers see it. */
export interface ApiLogEntry {
  id: number;
  url: string;
  method: string;
  requestData?: string;
  response?: string;
  headers?: Record<string, string>;
  status?: number;
  success: boolean;
  time?: string;
  message?: string;
  queryParam: Record<string, string | undefined>;
  /**
   * When the response arrived, in milliseconds. It is only formatted when shown, since the first formatting is slow.
   */
  currentDate: number;
}

export const oculonApiResponseLog: ApiLogEntry[] = [];

export const logApiResponse = (entry: ApiLogEntry) => prependToLog(oculonApiResponseLog, entry);

type Listener = (log: unknown[]) => void;

export const subscribeToApiLogs = (callback: Listener) => appEvents.on('api_response_log', callback);
export const unsubscribeFromApiLogs = (callback: Listener) => appEvents.off('api_response_log', callback);

export function clearApiLogs() {
  oculonApiResponseLog.length = 0;
  appEvents.emit('api_response_log', []);
}

const textOf = (data: unknown) => (typeof data === 'string' ? data : undefined);

/** The raw response body. For a file, its size. */
function bodyOf({ request, data }: AxiosResponse): string | undefined {
  if (data instanceof ArrayBuffer) return JSON.stringify({ bytes: data.byteLength });
  return textOf(request?.response) ?? textOf(data) ?? JSON.stringify(data);
}

/** Milliseconds since the time in the response's `date` header. */
function timeSince(reply?: AxiosResponse) {
  const date = AxiosHeaders.from(reply?.headers as AxiosHeaders).get('date');
  return date ? String(now() - Date.parse(String(date))) : undefined;
}

let lastId = 0;

/** The log entry for a call, whether it got a response or not. */
function describeCall(config?: InternalAxiosRequestConfig, reply?: AxiosResponse) {
  const url =
    reply?.request?.responseURL || axios.getUri({ baseURL: config?.baseURL, url: config?.url ?? '' });
  return {
    id: ++lastId,
    url,
    method: (config?.method ?? '').toUpperCase(),
    requestData: reply && textOf(config?.data),
    response: reply && bodyOf(reply),
    status: reply?.status,
    time: timeSince(reply),
    queryParam: queryOf(url),
    currentDate: now(),
  };
}

export const logAPIResponseForOculon = (reply: AxiosResponse) =>
  logApiResponse({
    ...describeCall(reply.config, reply),
    headers: AxiosHeaders.from(reply.config?.headers).toJSON() as Record<string, string>,
    success: true,
  });

export function logAPIErrorResponseForOculon(failure: AxiosError<{ error?: { message?: string } } | null>) {
  const { config, response: reply } = failure;
  const entry = describeCall(reply?.config ?? config, reply);
  logApiResponse({
    ...entry,
    status: entry.status ?? failure.status,
    message: reply?.data?.error?.message || failure.message || 'Not a valid Request',
    success: false,
  });
}

/** Decodes percent-encoding. Malformed text stays as it is. */
function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

function queryOf(url: string) {
  const parts = url.split('?').slice(1).join('?').split('&');
  const pairs = parts.map(part => part.split('=')).filter(([name]) => name);
  return Object.fromEntries(pairs.map(([name, value]) => [decoded(name), value && decoded(value)]));
}

/** A readable URL, without its query. */
export const cleanUrl = (url: string) => decoded(url.trim()).split('?')[0].replace(/\/$/, '');

export const asJson = ({ url, status, time, method, requestData, message, headers }: ApiLogEntry) =>
  JSON.stringify({ finalCleanURL: cleanUrl(url), status, time, method, requestData, message, headers });

/** Quotes a text for the shell, whatever it contains. */
const quoted = (text: string) => `'${text.replaceAll("'", `'\\''`)}'`;

export function asCurl({ url, method, headers = {} }: ApiLogEntry) {
  const fields = Object.entries(headers).map(([name, value]) => `-H ${quoted(`${name}: ${value}`)}`);
  return `curl -X ${method} ${quoted(cleanUrl(url))} ${fields.join(' ')}`;
}
