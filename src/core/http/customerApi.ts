import { directApi } from './directApi';
import { withTokenRefresh } from './withTokenRefresh';

type Call<Method extends keyof typeof directApi> = Parameters<(typeof directApi)[Method]>;

/**
 * The client for almost all calls, also those of guests, who have no token. If the token has expired, it retries the call
 * with a fresh one. Each failure is thrown, and `classifyError` says what it may have changed at the bank.
 */
export const customerApi = {
  get: (...call: Call<'get'>) => withTokenRefresh(() => directApi.get(...call)),
  post: (...call: Call<'post'>) => withTokenRefresh(() => directApi.post(...call)),
  put: (...call: Call<'put'>) => withTokenRefresh(() => directApi.put(...call)),
  patch: (...call: Call<'patch'>) => withTokenRefresh(() => directApi.patch(...call)),
};
