import { Api } from './Api';
import { withTokenRefresh } from './withTokenRefresh';

/**
 * The client for all calls, except those that begin or refresh a session. If the token has expired, it retries the call
 * with a fresh one. Otherwise it works like `Api`, also for guests, who have no token.
 */
export const customerApi = {
  get: (...call: Parameters<typeof Api.get>) => withTokenRefresh(() => Api.get(...call)),
  post: (...call: Parameters<typeof Api.post>) => withTokenRefresh(() => Api.post(...call)),
  put: (...call: Parameters<typeof Api.put>) => withTokenRefresh(() => Api.put(...call)),
  patch: (...call: Parameters<typeof Api.patch>) => withTokenRefresh(() => Api.patch(...call)),
};
