import axios, { type AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { API_ENDPOINTS } from '../endpoints';
import { errors } from '../errors';
import { Api, commonHeaders } from '../http/Api';
import { httpHooks } from '../http/hooks';
import { useStore } from '../store';
import { showInfoToast } from '../toasts';
import { fullRefreshTokenUrl, LogoutUser, refreshTokenUrl } from './session';
import { sessionState } from './state';
import {
  currentRefreshToken,
  currentSession,
  currentToken,
  dropTokens,
  keepTokens,
  type TokenPair,
} from './tokens';

type RetriedConfig = InternalAxiosRequestConfig & { isRetry?: boolean };

/** What the last renewal did. */
let lastRenewal: { from?: string | null; to?: string } = {};

const tokenOf = (failure: AxiosError) => failure.config?.headers.get('authorization');

/** Whether the token of a refused call was replaced by the one in use. Not when somebody else has signed in since. */
const isRenewed = async (failure: AxiosError) =>
  tokenOf(failure) === lastRenewal.from && (await currentToken()) === lastRenewal.to;

async function replaceTokens(renewed: TokenPair) {
  const [from] = await Promise.all([currentToken(), keepTokens(renewed)]);
  lastRenewal = { from, to: renewed.appAccessToken };
}

function endSession() {
  showInfoToast(errors.YouSessionExpiredPleaseLogin);
  LogoutUser();
}

/** The renewal under way; every call refused meanwhile waits for it. */
let renewal: Promise<void> | null = null;

async function renewTokens() {
  // The customer may log out while the bank answers, and somebody else sign in.
  const goesOn = currentSession();
  const refreshToken = (await currentRefreshToken()) ?? null;
  try {
    // Not through Api: a refused renewal must fail plainly, without starting another one.
    const reply = await axios.post<TokenPair>(
      fullRefreshTokenUrl,
      { refreshToken },
      { headers: commonHeaders() },
    );
    httpHooks.logReply(reply);
    if (!reply.data?.appAccessToken || !reply.data.appRefreshToken) throw new Error(errors.UnAuthorizedError);
    if (goesOn()) await replaceTokens(reply.data);
  } catch (error) {
    httpHooks.logFailure(error as AxiosError);
    if (goesOn()) endSession();
    throw new Error(errors.UnAuthorizedError);
  }
}

/** A refresh token may be good for one renewal only: a second one at the same time would end the session. */
const renewOnce = (renew = renewTokens) =>
  (renewal ??= renew().finally(() => {
    renewal = null;
  }));

/** For a call that didn't go through the client: sees to it that the token it was refused with is replaced. */
export async function renewRefused(token?: string) {
  if (renewal || (await currentToken()) === token) await renewOnce();
}

/**
 * Sends a refused call again with a new token. Any number of calls refused at once cause one renewal; when it
 * fails, the session ends once and they all fail.
 */
export async function handleTokenExpiry(failure: AxiosError): Promise<AxiosResponse | undefined> {
  const config = failure.config as RetriedConfig;
  if (config.isRetry) {
    endSession();
    return undefined;
  }
  config.isRetry = true;
  // A call that was refused late finds the new token already there.
  if (renewal || !(await isRenewed(failure))) await renewOnce();
  // A customer who has left meanwhile is owed no answer, and the next one's token must not ask for it.
  return (await isRenewed(failure)) ? Api(config) : undefined;
}

/** The older way: the refused call fails, and a renewal runs behind it for the calls to come. */
export async function UpdateTokenWithRefreshToken() {
  const { refreshCount, setRefreshCount } = useStore.getState();
  setRefreshCount(refreshCount + 1);
  const goesOn = currentSession();
  const refreshToken = await currentRefreshToken();
  if (!refreshToken) return;
  const reply = await Api.post<TokenPair | null>(refreshTokenUrl, { refreshToken }).catch(() => undefined);
  const body = reply?.data;
  if (!goesOn()) return;
  if (body?.appAccessToken && body.appRefreshToken) await replaceTokens(body);
  // Null: the call was never sent, so the token may still be good.
  else if (body !== null) await dropTokens();
  useStore.getState().setRefreshCount(0);
}

/** A 401, by whichever renewal the remote configuration has switched on. */
export async function handleUnauthorised(failure: AxiosError) {
  const token = await currentToken();
  if (!token) {
    // Nothing is left to renew: whoever is in, or still on the way in, has to begin again.
    if (useStore.getState().user && sessionState() !== 'locked') endSession();
    return undefined;
  }
  const refused = tokenOf(failure);
  // The session that the call belonged to is over.
  if (refused !== token && !(await isRenewed(failure))) return undefined;
  const path = failure.config?.url ?? '';
  const isRenewal = path === refreshTokenUrl;
  // A refused renewal must not wait for itself, whatever has been switched on since it began.
  if (!isRenewal && useStore.getState().appFirestoreConfigs?.appConfigs?.isNewTokenExpiryLogic) {
    return handleTokenExpiry(failure);
  }

  if (isRenewal || path.includes(API_ENDPOINTS.insuranceRedirection)) {
    endSession();
    throw new Error(errors.UnAuthorizedError);
  }
  if (useStore.getState().refreshCount > 0) throw new Error(errors.UnAuthorizedError);
  if (refused === token) renewOnce(UpdateTokenWithRefreshToken);
  throw { status: 401 };
}
