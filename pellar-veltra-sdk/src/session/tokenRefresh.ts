/** Returns a new token for an expired one, or undefined if there is none. */
type Refresh = (expired: string) => Promise<string | undefined>;

let refresh: Refresh = async () => undefined;
let isOurs: (token: string) => boolean = () => true;

/**
 * Lets the code that opens the package refresh its token, which may expire before or during a visit. `isOurToken` says
 * whether a token still belongs to the customer who is using the phone.
 */
export const registerTokenRefresh = (newRefresh: Refresh, isOurToken: typeof isOurs = () => true) => {
  refresh = newRefresh;
  isOurs = isOurToken;
};

export const isOurToken = (token: string) => isOurs(token);

/** The new token for each expired one. Screens keep using the token that the package was opened with. */
const refreshedTokens = new Map<string, string>();

export function currentToken(token: string): string {
  const newToken = refreshedTokens.get(token);
  return newToken === undefined ? token : currentToken(newToken);
}

/**
 * Returns the new token for an expired one, which another call may have refreshed already. Undefined if there is none.
 */
export async function refreshExpiredToken(token: string): Promise<string | undefined> {
  if (refreshedTokens.has(token)) return currentToken(token);
  const newToken = await refresh(token).catch(() => undefined);
  if (!newToken || newToken === token) return undefined;
  refreshedTokens.set(token, newToken);
  return newToken;
}

/** The next visit comes with its own token. */
export const clearRefreshedTokens = () => refreshedTokens.clear();
