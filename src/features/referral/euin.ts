import { SIPTransactionSubType } from '#/core/constants';
import { convertToIST, type DateValue, utcToIsoDateConversion } from '#/core/dates/dates';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { useApiQuery } from '#/core/query/query';
import { boolean, type Infer, object, string } from '#/core/schema';

const EuinMapping = object({
  rmReferralCode: string,
  isEuinAvailable: boolean,
  validityTo: string,
});
type EuinMapping = Infer<typeof EuinMapping>;

const path = `MasterData/EuinMapping/${API_ENDPOINTS.euinValidity}`;

/** The registered person (EUIN) for an employee's code. */
export const useEuin = (rmReferralCode: string, enabled: boolean) =>
  useApiQuery({ path, body: { rmReferralCode }, enabled }, EuinMapping);

interface Payment {
  isSelected?: boolean;
  transactionSubType?: number;
  startDateForSip?: string;
}

const dayOf = (date: DateValue) => convertToIST(date, 'YYYY-MM-DD');

/** The dates, in India, on which the orders take effect: the first instalment of a SIP, and today for all others. */
export function getEuinValidationDates(items: Payment[] = []): string[] {
  const days = items
    .filter(({ isSelected }) => isSelected)
    .map(({ transactionSubType, startDateForSip }) =>
      transactionSubType === SIPTransactionSubType && startDateForSip
        ? dayOf(startDateForSip)
        : utcToIsoDateConversion(),
    );
  return days.length > 0 ? [...new Set(days)] : [utcToIsoDateConversion()];
}

/** Whether the employee is registered until the last of these dates. */
export const isEuinValid = ({ isEuinAvailable, validityTo }: EuinMapping, days: DateValue[]) =>
  Boolean(isEuinAvailable && validityTo) &&
  [utcToIsoDateConversion(), ...days.map(dayOf)].every(day => day <= dayOf(validityTo));
