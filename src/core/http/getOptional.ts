import type { AxiosRequestConfig } from 'axios';
import { customerApi } from './customerApi';
import { type ApiResponse, isWebPageBody } from './parseResponse';

const NOT_FOUND = 404;

/** A GET for something that may not exist. A 404 then counts as an empty success: parse it with `withDefault`. */
export async function getOptional(path: string, config: AxiosRequestConfig): Promise<ApiResponse<unknown>> {
  const validateStatus = (status: number) => (status >= 200 && status <= 299) || status === NOT_FOUND;
  const reply = await customerApi.get(path, { ...config, validateStatus });
  const isNone = reply.status === NOT_FOUND && !isWebPageBody(reply.data);
  return isNone ? { status: 204, data: null } : reply;
}
