import { Networking } from 'react-native';
import { isAndroid } from './build';

/** The reply header that contains the cookies for the socket. */
export const COOKIE_HEADER = 'set-cookie';

/** Whether the phone adds its cookies to a socket by itself. On Android they have to be passed. */
export const socketsSendCookies = !isAndroid;

/** Resolves to whether there were any. */
export const clearCookies = () => new Promise<boolean>(resolve => Networking.clearCookies(resolve));

type PhoneSocket = new (
  address: string,
  protocols?: string[],
  options?: { headers: Record<string, string> },
) => WebSocket;

export const openSocket = (address: string, cookie: string) =>
  socketsSendCookies
    ? new WebSocket(address)
    : new (WebSocket as PhoneSocket)(address, undefined, { headers: { Cookie: cookie } });
