import {
  type Infer,
  nonEmpty,
  number,
  object,
  type Parser,
  required,
  strictArray,
  string,
} from '#/core/schema';
import type { Flow } from '../settings/constants';
import { formatDateinDDMMYYYY, toPascalCase } from '../settings/wording';
import type { Translate } from '../state/SdkContext';

const nonBlankString: Parser<string> = value => string(value)?.trim() || undefined;
const date: Parser<string> = value => (formatDateinDDMMYYYY(string(value) ?? '') ? string(value) : undefined);

/**
 * The terms of a consent, as the aggregator sends them. Customers must not agree to incomplete terms, so all that they
 * agree to is required.
 */
export const ConsentTerms = object({
  FIU: required(object({ name: required(nonBlankString) })),
  DataDateTimeRange: required(object({ from: required(date), to: required(date) })),
  Frequency: required(object({ value: required(number), unit: required(nonBlankString) })),
  startTime: required(date),
  expireTime: required(date),
  consentTypes: required(nonEmpty(strictArray(nonBlankString))),
  DataLife: object({ value: required(number), unit: required(string) }),
});
export type ConsentTerms = Infer<typeof ConsentTerms>;

/** The same terms, as shown to the customer. */
export interface ConsentDetails {
  heading: string;
  subHeading: string;
  data: { title: string; subtitle: string }[];
  footer: string;
}

export function getConsentDetailsObject(
  { FIU, DataDateTimeRange, Frequency, startTime, expireTime, consentTypes }: ConsentTerms,
  translate: Translate,
  flow?: Flow | '',
): ConsentDetails {
  const request = translate('vorezaDeraRequiresYourConsent', { name: FIU.name });
  const dates = [DataDateTimeRange.from, DataDateTimeRange.to].map(formatDateinDDMMYYYY);
  const frequency = { From: Frequency.value, To: Frequency.unit.toLowerCase() };
  const rows = {
    duration: dates.join(' - '),
    period: translate('informationFetchUpto', frequency),
    requestedWhen: formatDateinDDMMYYYY(startTime),
    consentExpiry: formatDateinDDMMYYYY(expireTime),
    purpose: translate('purposeText'),
    whichDataType: consentTypes.map(toPascalCase).join(', '),
    whichAccountInformation: translate(flow === 'EQUITY' ? 'dematDesc' : 'depositsDesc'),
  };
  return {
    heading: translate('provideConsent'),
    subHeading: request,
    data: Object.entries(rows).map(([title, subtitle]) => ({ title: translate(title), subtitle })),
    footer: request,
  };
}
