/** Gives a new token in the place of one that ran out, or nothing when there is none to be had. */
type Refresh = (expired: string) => Promise<string | undefined>;

let refresh: Refresh = async () => undefined;
let isOurs: (token: string) => boolean = () => true;

/**
 * Whoever opens the package can renew its token: a visit may begin, or go on, when the first has run out. They also know
 * whether a token is still that of the customer who holds the phone.
 */
export const registerTokenRefresh = (ownRefresh: Refresh, isOurToken: typeof isOurs = () => true) => {
  refresh = ownRefresh;
  isOurs = isOurToken;
};

export const isOurToken = (token: string) => isOurs(token);

/** The new token for each one that ran out. Screens go on using the one that the package was opened with. */
const successors = new Map<string, string>();

export function currentToken(token: string): string {
  const next = successors.get(token);
  return next === undefined ? token : currentToken(next);
}

/**
 * Gives the new token for one that ran out, which another call may have renewed already. Undefined when there is none.
 */
export async function renewToken(token: string): Promise<string | undefined> {
  if (successors.has(token)) return currentToken(token);
  const renewed = await refresh(token).catch(() => undefined);
  if (!renewed || renewed === token) return undefined;
  successors.set(token, renewed);
  return renewed;
}

/** The next visit brings a token of its own. */
export const forgetTokens = () => successors.clear();
