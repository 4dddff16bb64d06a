import axios, { AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import { Api } from '#/core/http/Api';
import { api } from '../../sandbox/api';

/** The sandbox bank answers in this process, in place of the network. */
async function askBank(config: InternalAxiosRequestConfig) {
  const { pathname, search } = new URL(axios.getUri(config));
  let isDropped = false;
  const drop = () => {
    isDropped = true;
  };
  const reply = await api.request(
    pathname + search,
    {
      method: config.method?.toUpperCase(),
      headers: config.headers.toJSON() as Record<string, string>,
      body: config.data,
    },
    { outgoing: { destroy: drop } },
  );
  if (isDropped) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);

  const { status } = reply;
  const response = {
    data: config.responseType === 'arraybuffer' ? await reply.arrayBuffer() : await reply.text(),
    status,
    statusText: '',
    headers: AxiosHeaders.from(Object.fromEntries(reply.headers)),
    config,
  };
  if (config.validateStatus?.(status)) return response;
  throw new AxiosError(`Request failed with status code ${status}`, undefined, config, null, response);
}

axios.defaults.adapter = askBank;
Api.defaults.adapter = askBank;
