import { Networking } from 'react-native';
import { isAndroid } from './build';

/** The reply header that contains the cookies for the socket. */
export const COOKIE_HEADER = 'set-cookie';

/** Whether the phone adds its cookies to a socket by itself. On Android they have to be passed. */
export const socketsSendCookies = !isAndroid;

/** Resolves to whether there were any. */
export const clearCookies = () => new Promise<boolean>(resolve => Networking.clearCookies(resolve));

type PhoneSocket = new (
  url: string,
  protocols?: string[],
  options?: { headers: Record<string, string> },
) => WebSocket;

export const openSocket = (url: string, cookie: string) =>
  socketsSendCookies
    ? new WebSocket(url)
    : new (WebSocket as PhoneSocket)(url, undefined, { headers: { Cookie: cookie } });
