import axios, { AxiosError, AxiosHeaders, CanceledError, type InternalAxiosRequestConfig } from 'axios';
import { Hono } from 'hono';
import { Api } from '#/core/http/Api';
import { aggregator } from '../../sandbox/aggregator/aggregator';
import { api } from '../../sandbox/api';
import { jar } from './socket';

/** Everything that a phone can reach over the network. */
const network = new Hono().route('/', api).route('/consentapi', aggregator);

/** The sandbox bank runs in this process, and replaces the network. */
async function requestSandbox(config: InternalAxiosRequestConfig) {
  const { pathname, search } = new URL(axios.getUri(config));
  // Browsers and phones do this too.
  if (config.data === undefined) config.headers.setContentType(null);
  let isDropped = false;
  const drop = () => {
    isDropped = true;
  };
  const answer = network.request(
    pathname + search,
    {
      method: config.method?.toUpperCase(),
      headers: config.headers.toJSON() as Record<string, string>,
      body: config.data || undefined,
    },
    { outgoing: { destroy: drop } },
  );
  const aborted = new Promise<never>((_, reject) =>
    config.signal?.addEventListener?.('abort', () => reject(new CanceledError(undefined, config))),
  );
  const reply = await Promise.race([answer, aborted]);
  if (isDropped) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);

  const { status } = reply;
  const cookies = reply.headers.getSetCookie().join(', ');
  if (cookies) jar.cookie = cookies;
  const response = {
    data: config.responseType === 'arraybuffer' ? await reply.arrayBuffer() : await reply.text(),
    status,
    statusText: '',
    headers: AxiosHeaders.from({ ...Object.fromEntries(reply.headers), 'set-cookie': cookies }),
    config,
  };
  if (!config.validateStatus || config.validateStatus(status)) return response;
  throw new AxiosError(`Request failed with status code ${status}`, undefined, config, null, response);
}

axios.defaults.adapter = requestSandbox;
Api.defaults.adapter = requestSandbox;
