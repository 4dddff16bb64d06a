import { SIPTransactionSubType } from '#/core/constants';
import { convertToIST, type DateValue, utcToIsoDateConversion } from '#/core/dates';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { flag, type Read, record, text } from '#/core/records';

const EuinMapping = record({
  rmReferralCode: text,
  isEuinAvailable: flag,
  validityFrom: text,
  validityTo: text,
  euinNumber: text,
});
type EuinMapping = Read<typeof EuinMapping>;

/** Which registered person stands behind an employee's code. */
export async function fetchEuin(rmReferralCode: string): Promise<EuinMapping> {
  return bodyOf(
    await Api.post(`MasterData/EuinMapping/${API_ENDPOINTS.euinValidity}`, { rmReferralCode }),
    EuinMapping,
  );
}

interface Payment {
  isSelected?: boolean;
  transactionSubType?: number;
  startDateForSip?: string;
}

const dayOf = (date: DateValue) => convertToIST(date, 'YYYY-MM-DD');

/** The days in India on which chosen orders take effect: a SIP's first instalment, today for all others. */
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

/** Whether the employee stays registered through the last of the days. */
export const isEuinValid = ({ isEuinAvailable, validityTo }: EuinMapping, days: DateValue[]) =>
  Boolean(isEuinAvailable && validityTo) &&
  [utcToIsoDateConversion(), ...days.map(dayOf)].every(day => day <= dayOf(validityTo));
