import { flag, list, needed, number, type Reader, record, table, text } from '#/core/records';
import { COOKIE_HEADER, socketsSendCookies } from '#/platform/aggregatorSocket';
import { BankList, type ConsentResponse } from '../accounts/types';
import { apiEvent } from '../events/events';
import { consentAddress } from '../settings/config';
import { AccountAgg, ConsentTemplate, type Flow } from '../settings/constants';
import { EndPoints } from './endPoints';
import { fetchService, type Result, send } from './fetchService';

/** A reply that says nothing of what was asked is a failure. */
async function reading<Data>(request: Promise<Result>, read: Reader<Data>): Promise<Result<Data>> {
  const result = await request;
  if (!result.success) return result;
  const data = read(result.data);
  return data === undefined ? { success: false, httpStatus: result.httpStatus } : { ...result, data };
}

export const getApprovedAccounts = (token: string) =>
  reading(
    fetchService.get(EndPoints.approvedAccounts, token),
    record({ linkRefNumbers: list(needed(text)) }),
  );

const Handles = record({
  payload: needed(record({ consentHandles: list(needed(text)), redirectURL: text })),
});

/** Asks for consent handles: each lets one account be approved. */
export const generateConsentHandles = (
  token: string,
  count = 1,
  isAuthenticated = false,
  flow: Flow | '' = '',
  accountAgg: (typeof AccountAgg)[keyof typeof AccountAgg] = AccountAgg.PELLAR,
) =>
  reading(
    fetchService.post(EndPoints.generateConsentHandles, token, {
      isAuthenticated,
      count,
      template: ConsentTemplate[flow || 'CASA'],
      accountAgg,
    }),
    Handles,
  );

export const getAAWebToken = (token: string) =>
  reading(fetchService.get(EndPoints.aaWebToken, token), record({ token: needed(text) }));

/** The cookies that open the socket; an empty text when there are none. */
export async function getCookie(aaWebToken: string): Promise<string> {
  const address = consentAddress('http');
  apiEvent(address);
  const { headers } = await send({
    method: 'POST',
    url: address,
    headers: { Authorization: `Bearer ${aaWebToken}` },
    withCredentials: socketsSendCookies,
    validateStatus: () => true,
  });
  apiEvent(address);
  return String(headers[COOKIE_HEADER] ?? '');
}

export const getFips = (token: string) => reading(fetchService.get(EndPoints.fips, token), BankList);

export const getCmsTranslations = (token: string, language = 'en') =>
  reading(
    fetchService.get(`${EndPoints.cmsTranslations}?language=${language}`, token),
    record({ pellarSdk: table(text) }),
  );

/** What the bank can change without an update. */
export const CommonMisc = record({
  features: record({ topBankDiscovery: flag, equitiesLive: flag, anumatiRedirection: flag }),
  topBanks: list(needed(text)),
  feedbackForm: record({
    declineConsent: record({
      question: text,
      options: list(record({ key: needed(text), value: needed(text) })),
      otherOptionMaxLength: number,
    }),
  }),
});

export const getCmsCommonMisc = (token: string) =>
  reading(fetchService.get(EndPoints.cmsCommonMisc, token), record({ pellarSdk: CommonMisc }));

/** Tells the bank what happened. Nobody waits for its answer. */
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
