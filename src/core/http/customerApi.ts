import { directApi } from './directApi';
import { withTokenRefresh } from './withTokenRefresh';

type Call<Method extends keyof typeof directApi> = Parameters<(typeof directApi)[Method]>;

/**
 * The client for all calls, except those that begin or refresh a session. If the token has expired, it retries the call
 * with a fresh one. It also serves guests, who have no token. Each failure is thrown, and `classifyError` says what it
 * may have changed at the bank.
 */
export const customerApi = {
  get: (...call: Call<'get'>) => withTokenRefresh(() => directApi.get(...call)),
  post: (...call: Call<'post'>) => withTokenRefresh(() => directApi.post(...call)),
  put: (...call: Call<'put'>) => withTokenRefresh(() => directApi.put(...call)),
  patch: (...call: Call<'patch'>) => withTokenRefresh(() => directApi.patch(...call)),
};
