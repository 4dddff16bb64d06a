import { withTimeout } from '#/core/clock';
import { clearCookies } from '#/platform/aggregatorSocket';
import {
  generateConsentHandles,
  getAAWebToken,
  getApprovedAccounts,
  getCmsCommonMisc,
  getCmsTranslations,
  getCookie,
  getFips,
} from '../backend/calls';
import type { Result } from '../backend/fetchService';
import type { Flow } from '../settings/constants';
import type { SdkUser } from '../state/user';

/** Why a session could not start. */
export class StartError extends Error {
  constructor(
    message: string,
    readonly details?: object,
  ) {
    super(message);
  }
}

function dataOf<Data>(result: Result<Data>): Data {
  if (result.success) return result.data;
  throw new StartError('Parallel Requests failed', { error: {} });
}

/** Loads what a session needs from the bank. Throws if any of it is missing, except for the consent handle. */
export async function loadSettings({ token, signedInUser }: SdkUser, flow?: Flow | '', language?: string) {
  const [texts, misc, webToken, banks, approved, handles] = await Promise.all([
    getCmsTranslations(token, language),
    getCmsCommonMisc(token),
    getAAWebToken(token),
    getFips(token),
    getApprovedAccounts(token),
    flow ? generateConsentHandles(token, 1, signedInUser, flow) : undefined,
    // On Android this never settles while the web view is missing, for example while it is being updated.
    withTimeout(clearCookies()),
  ]);
  return {
    translations: dataOf(texts).pellarSdk,
    commonMisc: dataOf(misc).pellarSdk,
    webToken: dataOf(webToken).token,
    bankList: dataOf(banks),
    approvedAccounts: dataOf(approved).linkRefNumbers,
    // The visit continues without a handle: one is requested again when it is needed.
    consentHandle: handles?.success ? (handles.data.payload.consentHandles?.[0] ?? '') : undefined,
  };
}

/** Fetches the cookies that open the socket. */
export async function fetchCookie(webToken: string): Promise<string> {
  const cookie = await getCookie(webToken).catch(() => '');
  if (!cookie) throw new StartError('No Cookies');
  return cookie;
}
