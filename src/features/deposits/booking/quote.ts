import { useQuery } from '@tanstack/react-query';
import { type AccountId, useAccountId } from '#/core/account';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { API_ENDPOINTS } from '#/core/endpoints';
import { errors, Refusal } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { SHARED_FOR } from '#/core/query';
import { needed, number, openRecord, type Read, type Reader, record, text } from '#/core/records';
import { useRested } from '#/core/useRested';
import { useToday } from '#/core/useToday';

const QuoteFields = openRecord({
  instrumentId: needed(number),
  interestRate: number,
  depositInterestRate: number,
  maturityAmount: number,
  amount: number,
  maturityDate: text,
});

/** What a deposit would earn, in the bank's words. It travels with the order. */
export type DepositSimulationResult = Read<typeof QuoteFields>;

/** Per cent a year. */
export const rateOf = (quote: DepositSimulationResult) => quote.interestRate ?? quote.depositInterestRate;

export const maturityAmountOf = (quote: DepositSimulationResult) => quote.amount ?? quote.maturityAmount;

/** Without a rate and an amount it promises nothing. */
export const DepositSimulationResult: Reader<DepositSimulationResult> = (value, missing) => {
  const quote = QuoteFields(value, missing);
  return quote && rateOf(quote) !== undefined && maturityAmountOf(quote) !== undefined ? quote : undefined;
};

export interface QuoteRequest {
  tenureInMonths: number;
  instrumentBosCode: string;
  principalAmount: number;
  interestPayment: string;
  tenureInYears: number;
  tenureInDays: number;
}

const Refused = record({ message: text, status: number });
/** The bank's system speaks of its tables when a customer can't have a deposit. */
const NOT_FOR_CUSTOMER = 'No rows found while deriving product code from ib_cust_td_xref';

const inWords = (message?: string) =>
  new Refusal(message === NOT_FOR_CUSTOMER ? errors.SorryCouldNotCompleteTransaction : message);

async function fetchQuote(path: string, params?: QuoteRequest) {
  try {
    const reply = await onceRenewed(() => Api.get(path, { params }));
    // A refusal may come as an answer like any other.
    const { message, status } = Refused(reply?.data) ?? {};
    if (message || status === 400) throw new Refusal(message);
    return bodyOf(reply, DepositSimulationResult);
  } catch (error) {
    throw error instanceof Refusal ? inWords(error.message) : error;
  }
}

const quotePath = (accountId: AccountId) =>
  `OrderExecution/Deposit/${accountId}/${API_ENDPOINTS.fetchTdRdSimulationData}`;

/**
 * What the bank offers for a request. It is kept under the request and its day, so that nobody is shown, or books, the
 * offer for another one. The bank is asked once the customer has stopped typing.
 */
export function useQuote(request: QuoteRequest | undefined, keepsPrevious = false) {
  const accountId = useAccountId();
  const path = quotePath(accountId);
  const asked = JSON.stringify(request);
  const isRested = useRested(asked, GLOBAL_TIMEOUT) === asked;
  return useQuery({
    queryKey: [path, request, useToday()],
    queryFn: () => fetchQuote(path, request),
    enabled: request !== undefined && isRested,
    placeholderData: keepsPrevious ? previous => previous : undefined,
    staleTime: SHARED_FOR,
    gcTime: 0,
    retry: false,
  });
}
