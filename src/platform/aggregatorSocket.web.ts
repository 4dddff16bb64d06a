// A page may neither read the cookies of an answer nor set those of a socket: the browser keeps and shows them. The
// sandbox repeats their text where a page can read it.
export const COOKIE_HEADER = 'x-set-cookie';

export const socketsSendCookies = true;

export const clearCookies = async () => true;

export const openSocket = (address: string, _cookie: string) => new WebSocket(address);
