import { type AxiosResponse, isAxiosError } from 'axios';
import { RefusedError } from '../errors';
import { Api } from './Api';
import { isUnauthorised } from './failure';
import { NoResponseError } from './parseResponse';

/** Some refusals reject with the bank's explanation itself. Its message may be a record with data for the app. */
function throwAsError(failure: unknown): never {
  if (failure instanceof Error || isUnauthorised(failure)) throw failure;
  throw Object.assign(new RefusedError(), failure);
}

async function throwFailure(call: Promise<AxiosResponse>) {
  const reply = await call.catch(throwAsError);
  if (!reply?.status || isAxiosError(reply)) throw new NoResponseError(reply);
  return reply;
}

/**
 * `Api`, but whatever goes wrong is thrown, so that no failure can be taken for a success. Only for calls that mustn't be
 * repeated after a 401, such as a sign-in. All others use `customerApi`.
 */
export const directApi = {
  get: (...call: Parameters<typeof Api.get>) => throwFailure(Api.get(...call)),
  post: (...call: Parameters<typeof Api.post>) => throwFailure(Api.post(...call)),
  put: (...call: Parameters<typeof Api.put>) => throwFailure(Api.put(...call)),
  patch: (...call: Parameters<typeof Api.patch>) => throwFailure(Api.patch(...call)),
};
