import axios, { type AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { cacheService, localAuthKeys } from '../cache';
import { API_ENDPOINTS } from '../endpoints';
import { errors } from '../errors';
import { Api, commonHeaders } from '../http/Api';
import { httpHooks } from '../http/hooks';
import { useStore } from '../store';
import { showInfoToast } from '../toasts';
import { fullRefreshTokenUrl, LogoutUser, refreshTokenUrl } from './session';

interface TokenPair {
  appAccessToken?: string;
  appRefreshToken?: string;
}

type RetriedConfig = InternalAxiosRequestConfig & { isRetry?: boolean };

async function storeTokens({ appAccessToken, appRefreshToken }: TokenPair) {
  await cacheService.set(localAuthKeys.token, appAccessToken);
  await cacheService.set(localAuthKeys.refreshToken, appRefreshToken);
}

function endSession() {
  showInfoToast(errors.YouSessionExpiredPleaseLogin);
  LogoutUser();
}

/** The renewal under way; every call refused meanwhile waits for it. */
let renewal: Promise<void> | null = null;

async function renewTokens() {
  const refreshToken = await cacheService.get<string>(localAuthKeys.refreshToken);
  // Not through Api: a refused renewal must fail plainly, without starting another one.
  const reply = await axios.post<TokenPair>(fullRefreshTokenUrl, { refreshToken }, { headers: commonHeaders() });
  httpHooks.logReply(reply);
  if (!reply.data?.appAccessToken || !reply.data.appRefreshToken) throw new Error(errors.UnAuthorizedError);
  await storeTokens(reply.data);
}

/**
 * A refused call is sent again with a new token. Any number of calls refused at once cause one renewal; when it
 * fails, the session ends once and the waiting calls fail.
 */
export async function handleTokenExpiry(failure: AxiosError): Promise<AxiosResponse | undefined> {
  const config = failure.config as RetriedConfig;
  if (config.isRetry) {
    endSession();
    return undefined;
  }
  config.isRetry = true;

  if (renewal) {
    await renewal;
    return Api(config);
  }
  renewal = renewTokens();
  try {
    await renewal;
  } catch (error) {
    httpHooks.logFailure(error as AxiosError);
    endSession();
    return undefined;
  } finally {
    renewal = null;
  }
  return Api(config);
}

/** The older way: the refused call fails, and a renewal runs behind it for the calls to come. */
export async function UpdateTokenWithRefreshToken() {
  const { refreshCount, setRefreshCount } = useStore.getState();
  setRefreshCount(refreshCount + 1);
  const refreshToken = await cacheService.get<string>(localAuthKeys.refreshToken);
  if (refreshToken) renewInBackground(refreshToken);
}

async function renewInBackground(refreshToken: string) {
  const reply = await Api.post<TokenPair | null>(refreshTokenUrl, { refreshToken }).catch(() => undefined);
  const body = reply?.data;
  if (body?.appAccessToken && body.appRefreshToken) await storeTokens(body);
  // Null: the call was never sent, so the token may still be good.
  else if (body === undefined) await cacheService.remove(localAuthKeys.token);
  useStore.getState().setRefreshCount(0);
}

/** A 401, by whichever renewal the remote configuration has switched on. */
export async function handleUnauthorised(failure: AxiosError) {
  if (useStore.getState().appFirestoreConfigs?.appConfigs?.isNewTokenExpiryLogic) {
    return handleTokenExpiry(failure);
  }
  if ((await cacheService.get(localAuthKeys.token)) === null) return undefined;
  const path = failure.config?.url ?? '';
  if (path === refreshTokenUrl || path.includes(API_ENDPOINTS.insuranceRedirection)) {
    endSession();
    throw new Error(errors.UnAuthorizedError);
  }
  if (useStore.getState().refreshCount > 0) throw new Error(errors.UnAuthorizedError);
  UpdateTokenWithRefreshToken();
  throw { status: 401 };
}
