import { useQuery } from '@tanstack/react-query';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { useToday } from '#/core/dates/useToday';
import { errors, RefusedError } from '#/core/errors';
import { useDebouncedValue } from '#/core/hooks/useDebouncedValue';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import { DEFAULT_STALE_TIME } from '#/core/query/query';
import { dropQueries } from '#/core/query/queryClient';
import { type Infer, looseObject, number, object, type Parser, required, string } from '#/core/schema';
import { type AccountId, useAccountId } from '#/core/user/account';

const QuoteFields = looseObject({
  instrumentId: required(number),
  interestRate: number,
  depositInterestRate: number,
  maturityAmount: number,
  amount: number,
  maturityDate: string,
});

/** The bank's quote for a deposit. It goes back to the bank as part of the order. */
export type DepositSimulationResult = Infer<typeof QuoteFields>;

/** Per cent a year. */
export const rateOf = (quote: DepositSimulationResult) => quote.interestRate ?? quote.depositInterestRate;

export const maturityAmountOf = (quote: DepositSimulationResult) => quote.amount ?? quote.maturityAmount;

/** A quote must have a rate and an amount. */
export const DepositSimulationResult: Parser<DepositSimulationResult> = (value, missing) => {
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

const Refused = object({ message: string });
/** The bank sends this database message when a customer can't have a deposit. */
const NOT_FOR_CUSTOMER = 'No rows found while deriving product code from ib_cust_td_xref';

async function fetchQuote(path: string, params?: QuoteRequest) {
  try {
    const reply = await customerApi.get(path, { params });
    // Some refusals come with a success status, and nothing but a message.
    const { message } = Refused(reply.data) ?? {};
    if (message) throw new RefusedError(message);
    return parseResponse(reply, DepositSimulationResult);
  } catch (error) {
    const isBarred = (error as Error).message === NOT_FOR_CUSTOMER;
    throw isBarred ? new RefusedError(errors.SorryCouldNotCompleteTransaction) : error;
  }
}

const quotePath = (accountId: AccountId) =>
  `OrderExecution/Deposit/${accountId}/${API_ENDPOINTS.fetchTdRdSimulationData}`;

/** Drops all quotes and asks for them anew: one has failed, or the bank's rates may have changed. */
export const dropQuotes = (accountId: AccountId) => dropQueries(quotePath(accountId));

/**
 * The bank's quote for a request. The cache key holds the request and today's date, so that a quote for other terms or
 * another day is never shown or booked. Debounced: the bank is asked once the customer stops typing.
 */
export function useQuote(request: QuoteRequest | undefined, keepsPrevious = false) {
  const accountId = useAccountId();
  const path = quotePath(accountId);
  const requestKey = JSON.stringify(request);
  const hasStoppedTyping = useDebouncedValue(requestKey, GLOBAL_TIMEOUT) === requestKey;
  const { data, error, isError, isFetching } = useQuery({
    queryKey: [path, request, useToday()],
    queryFn: () => fetchQuote(path, request),
    enabled: request !== undefined && hasStoppedTyping,
    placeholderData: keepsPrevious ? previous => previous : undefined,
    staleTime: DEFAULT_STALE_TIME,
    gcTime: 0,
    retry: false,
  });
  // If a quote can't be renewed, the old one may no longer hold.
  return { data: isError ? undefined : data, error, isError, isFetching };
}
