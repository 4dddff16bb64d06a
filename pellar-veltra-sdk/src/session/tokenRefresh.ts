/** Gives a new token for the bank's back-end, or nothing when there is none to be had. */
type Refresh = () => Promise<string | undefined>;

let refresh: Refresh = async () => undefined;

/** Whoever opens the package can renew its token: a report to the bank may come when the first has run out. */
export const registerTokenRefresh = (own: Refresh) => {
  refresh = own;
};

export const refreshToken = () => refresh().catch(() => undefined);
