import { cacheService, localAuthKeys } from '../cache';
import { text } from '../records';

export interface TokenPair {
  appAccessToken?: string;
  appRefreshToken?: string;
}

/** Counts what begins or ends a session. One that is renewed goes on. */
let changes = 0;

/** Tells whether the session of this moment goes on, whenever it is asked. */
export function currentSession() {
  const before = changes;
  return () => changes === before;
}

/** Nothing for a guest. */
export const currentToken = () => cacheService.get(localAuthKeys.token, text);
export const currentRefreshToken = () => cacheService.get(localAuthKeys.refreshToken, text);

// They come and go together: with half a pair left, a session that has ended could be renewed without the MPIN.

/** In place of those that have run out: the session goes on. */
export const keepTokens = ({ appAccessToken, appRefreshToken }: TokenPair) =>
  Promise.all([
    cacheService.set(localAuthKeys.token, appAccessToken),
    cacheService.set(localAuthKeys.refreshToken, appRefreshToken),
  ]);

/** Gives what tells whether this session goes on. */
export async function beginSession(tokens: TokenPair) {
  changes += 1;
  const goesOn = currentSession();
  await keepTokens(tokens);
  return goesOn;
}

export function dropTokens() {
  changes += 1;
  return Promise.all([
    cacheService.remove(localAuthKeys.token),
    cacheService.remove(localAuthKeys.refreshToken),
  ]);
}
