import { Networking } from 'react-native';
import { isAndroid } from './build';

/** The header in which a call hands over the cookies for the socket. */
export const COOKIE_HEADER = 'set-cookie';

/** Whether the phone itself shows its cookies when a socket opens. Android has to be given them. */
export const socketsSendCookies = !isAndroid;

/** Resolves with whether there were any. */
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
