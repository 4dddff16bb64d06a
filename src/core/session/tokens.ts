import { cacheService, localAuthKeys } from '../cache';

export interface TokenPair {
  appAccessToken?: string;
  appRefreshToken?: string;
}

// They come and go together: with half a pair left, a session that has ended could be renewed without the MPIN.

export const keepTokens = ({ appAccessToken, appRefreshToken }: TokenPair) =>
  Promise.all([
    cacheService.set(localAuthKeys.token, appAccessToken),
    cacheService.set(localAuthKeys.refreshToken, appRefreshToken),
  ]);

export const dropTokens = () =>
  Promise.all([cacheService.remove(localAuthKeys.token), cacheService.remove(localAuthKeys.refreshToken)]);
