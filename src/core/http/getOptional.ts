import type { AxiosRequestConfig } from 'axios';
import { Api } from './Api';
import { type ApiResponse, isPage } from './parseResponse';

const NOT_FOUND = 404;

/** A read where a 404 says that there is none. It then answers like an empty success: read it by `withDefault`. */
export async function getOptional(path: string, config: AxiosRequestConfig): Promise<ApiResponse<unknown>> {
  const validateStatus = (status: number) => (status >= 200 && status <= 299) || status === NOT_FOUND;
  const reply = await Api.get(path, { ...config, validateStatus });
  const isNone = reply?.status === NOT_FOUND && !isPage(reply.data);
  return isNone ? { status: 204, data: null } : reply;
}
