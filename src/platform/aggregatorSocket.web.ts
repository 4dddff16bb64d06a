// A page may neither read a reply's cookies nor set those of a socket: the browser handles both. The sandbox repeats
// the cookies in a header that a page can read.
export const COOKIE_HEADER = 'x-set-cookie';

export const socketsSendCookies = true;

export const clearCookies = async () => true;

export const openSocket = (url: string, _cookie: string) => new WebSocket(url);
