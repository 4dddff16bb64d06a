import axios, { type AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { errors } from '../errors';
// biome-ignore lint/style/noRestrictedImports: a refresh can’t wait for itself.
import { Api, commonHeaders } from '../http/Api';
import { withLogging } from '../http/callbacks';
import { API_ENDPOINTS } from '../http/endpoints';
import { useStore } from '../store';
import { TokenPair } from '../types';
import { fullRefreshTokenUrl, refreshTokenUrl, sessionExpired } from './session';
import { currentRefreshToken, currentToken, deleteTokens, sameSessionCheck, saveTokens } from './tokens';

type RetriedConfig = InternalAxiosRequestConfig & { isRetry?: boolean };

/** The token that the last refresh replaced, and the new one. */
let lastRefresh: { from?: string | null; to?: string } = {};

const tokenOf = (failure: AxiosError) => failure.config?.headers.get('authorization');

/** Whether a refused call carried the token that the last refresh replaced. False once somebody else has signed in. */
const wasRefreshed = async (failure: AxiosError) =>
  tokenOf(failure) === lastRefresh.from && (await currentToken()) === lastRefresh.to;

async function replaceTokens(newTokens: TokenPair) {
  const [from] = await Promise.all([currentToken(), saveTokens(newTokens)]);
  lastRefresh = { from, to: newTokens.appAccessToken };
}

const endSession = () => sessionExpired(errors.YouSessionExpiredPleaseLogin);

/** The token refresh that is running. Every call that is refused meanwhile waits for it. */
let pendingRefresh: Promise<void> | null = null;

async function refreshTokens() {
  // The customer may log out while the bank answers, and somebody else sign in.
  const isSameSession = sameSessionCheck();
  const refreshToken = (await currentRefreshToken()) ?? null;
  try {
    // Not through `Api`: if the refresh itself is refused, that must not start another one.
    const options = { headers: commonHeaders() };
    const { data } = await withLogging(axios.post(fullRefreshTokenUrl, { refreshToken }, options));
    const newTokens = TokenPair(data);
    if (!newTokens) throw new Error(errors.UnAuthorizedError);
    if (isSameSession()) await replaceTokens(newTokens);
  } catch {
    if (isSameSession()) endSession();
    throw new Error(errors.UnAuthorizedError);
  }
}

/**
 * Single flight: calls that are refused together share one token refresh. A refresh token may be good for one use only,
 * so a second refresh at the same time would end the session. While it runs, `refreshCount` is 1, which
 * `withTokenRefresh` waits for.
 */
function refreshOnce(refresh = refreshTokens) {
  const { setRefreshCount } = useStore.getState();
  setRefreshCount(1);
  pendingRefresh ??= refresh().finally(() => {
    pendingRefresh = null;
    setRefreshCount(0);
  });
  return pendingRefresh;
}

/** For a call that bypassed the client: refreshes the token with which it was refused, if that is still in use. */
export async function refreshRefusedToken(token?: string) {
  if (pendingRefresh || (await currentToken()) === token) await refreshOnce();
}

/**
 * Retries a call that was refused with a 401, with a refreshed token. Any number of calls refused at once share one
 * refresh. When that fails, the session ends once and all of them fail.
 */
export async function handleTokenExpiry(failure: AxiosError): Promise<AxiosResponse | undefined> {
  const config = failure.config as RetriedConfig;
  if (config.isRetry) {
    endSession();
    return undefined;
  }
  config.isRetry = true;
  // If the refusal came late, the new token is there already.
  if (pendingRefresh || !(await wasRefreshed(failure))) await refreshOnce();
  // If the customer has left, there is no retry: it would carry the next customer's token.
  return (await wasRefreshed(failure)) ? Api(config) : undefined;
}

/** The older way: the refused call fails, and the token is refreshed in the background for later calls. */
export async function UpdateTokenWithRefreshToken() {
  const isSameSession = sameSessionCheck();
  const refreshToken = await currentRefreshToken();
  if (!refreshToken) {
    if (isSameSession()) endSession();
    return;
  }
  const reply = await Api.post(refreshTokenUrl, { refreshToken }).catch(() => undefined);
  const newTokens = TokenPair(reply?.data);
  if (!isSameSession()) return;
  if (newTokens) await replaceTokens(newTokens);
  // Null: the call was never sent, so the refresh token may still be valid.
  else if (reply?.data !== null) await deleteTokens();
}

/**
 * Refreshes the access token after a 401. The flag `isNewTokenExpiryLogic` in the remote configuration chooses how: by
 * default, the call fails and the token is refreshed in the background.
 */
export async function handleUnauthorised(failure: AxiosError) {
  const token = await currentToken();
  if (!token) {
    // A guest has no session that could have ended. For them this is a refusal like any other.
    if (!useStore.getState().user) return failure;
    // There is no token to refresh. Customers who are signed in, or still signing in, have to start again.
    endSession();
    return undefined;
  }
  const refused = tokenOf(failure);
  // The call belonged to an earlier session.
  if (refused !== token && !(await wasRefreshed(failure))) return undefined;
  const path = failure.config?.url ?? '';
  const isRefreshCall = path === refreshTokenUrl;
  // A refused refresh must not wait for itself, even if the setting has changed since it began.
  if (!isRefreshCall && useStore.getState().appFirestoreConfigs?.appConfigs?.isNewTokenExpiryLogic) {
    return handleTokenExpiry(failure);
  }

  if (isRefreshCall || path.includes(API_ENDPOINTS.insuranceRedirection)) {
    endSession();
    throw new Error(errors.UnAuthorizedError);
  }
  if (useStore.getState().refreshCount > 0) throw new Error(errors.UnAuthorizedError);
  if (refused === token) refreshOnce(UpdateTokenWithRefreshToken);
  throw { status: 401 };
}
