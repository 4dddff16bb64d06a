import { array, boolean, dictionary, number, object, type Parser, required, string } from '#/core/schema';
import { COOKIE_HEADER, socketsSendCookies } from '#/platform/aggregatorSocket';
import { BankList, type ConsentResponse } from '../accounts/types';
import { apiEvent } from '../events/events';
import { consentUrl } from '../settings/config';
import { AccountAgg, ConsentTemplate, type Flow } from '../settings/constants';
import { EndPoints } from './endPoints';
import { fetchService, type Result, sendHttpRequest } from './fetchService';

/** Parses a reply. One without the expected data counts as a failure. */
async function parseResult<Data>(request: Promise<Result>, parse: Parser<Data>): Promise<Result<Data>> {
  const result = await request;
  if (!result.success) return result;
  const data = parse(result.data);
  return data === undefined ? { success: false, httpStatus: result.httpStatus } : { ...result, data };
}

export const getApprovedAccounts = (token: string) =>
  parseResult(
    fetchService.get(EndPoints.approvedAccounts, token),
    object({ linkRefNumbers: array(required(string)) }),
  );

const Handles = object({
  payload: required(object({ consentHandles: array(required(string)), redirectURL: string })),
});

/** Requests consent handles. Each is good for the approval of one account. */
export const generateConsentHandles = (
  token: string,
  count = 1,
  isAuthenticated = false,
  flow: Flow | '' = '',
  accountAgg: (typeof AccountAgg)[keyof typeof AccountAgg] = AccountAgg.PELLAR,
) =>
  parseResult(
    fetchService.post(EndPoints.generateConsentHandles, token, {
      isAuthenticated,
      count,
      template: ConsentTemplate[flow || 'CASA'],
      accountAgg,
    }),
    Handles,
  );

export const getAAWebToken = (token: string) =>
  parseResult(fetchService.get(EndPoints.aaWebToken, token), object({ token: required(string) }));

/** The cookies that open the socket; an empty string if there are none. */
export async function getCookie(aaWebToken: string): Promise<string> {
  const url = consentUrl('http');
  apiEvent(url);
  const { headers } = await sendHttpRequest({
    method: 'POST',
    url,
    headers: { Authorization: `Bearer ${aaWebToken}` },
    withCredentials: socketsSendCookies,
    validateStatus: () => true,
  });
  apiEvent(url);
  return String(headers[COOKIE_HEADER] ?? '');
}

export const getFips = (token: string) => parseResult(fetchService.get(EndPoints.fips, token), BankList);

export const getCmsTranslations = (token: string, language = 'en') =>
  parseResult(
    fetchService.get(`${EndPoints.cmsTranslations}?language=${language}`, token),
    object({ pellarSdk: dictionary(string) }),
  );

/** What the bank can change without an update of the app. */
export const CommonMisc = object({
  features: object({ topBankDiscovery: boolean, equitiesLive: boolean, anumatiRedirection: boolean }),
  topBanks: array(required(string)),
  feedbackForm: object({
    declineConsent: object({
      question: string,
      options: array(object({ key: required(string), value: required(string) })),
      otherOptionMaxLength: number,
    }),
  }),
});

export const getCmsCommonMisc = (token: string) =>
  parseResult(fetchService.get(EndPoints.cmsCommonMisc, token), object({ pellarSdk: CommonMisc }));

/** Reports an event to the bank. Nothing waits for the answer. */
export const eventLogDetails = (token: string, event: string, data: object) =>
  void fetchService.post(EndPoints.eventLogDetails, token, { event, data });

/** Tells the bank which accounts were approved. */
export const putOnboard = (token: string, accounts: ConsentResponse[]) =>
  fetchService.put(
    EndPoints.onboard,
    token,
    accounts.map(
      ({ handleId, linkRefNumber, accType, accRefNumber, maskedAccNumber, FIType, fipId, fipName }) => ({
        consentHandle: handleId,
        linkRefNumber,
        accType,
        accRefNumber,
        maskedAccNumber,
        fiType: FIType,
        fipId,
        fipName,
      }),
    ),
  );
