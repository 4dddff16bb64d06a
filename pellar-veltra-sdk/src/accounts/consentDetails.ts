import { filled, needed, number, type Read, type Reader, record, text, wholeList } from '#/core/records';
import type { Flow } from '../settings/constants';
import { formatDateinDDMMYYYY, toPascalCase } from '../settings/wording';
import type { Translate } from '../state/SdkContext';

const words: Reader<string> = value => text(value)?.trim() || undefined;
const date: Reader<string> = value => (formatDateinDDMMYYYY(text(value) ?? '') ? text(value) : undefined);

/** The terms of a consent, as the aggregator states them. Nobody agrees to terms with a gap in them. */
export const ConsentTerms = record({
  FIU: needed(record({ name: needed(words) })),
  DataDateTimeRange: needed(record({ from: needed(date), to: needed(date) })),
  Frequency: needed(record({ value: needed(number), unit: needed(words) })),
  startTime: needed(date),
  expireTime: needed(date),
  consentTypes: needed(filled(wholeList(words))),
  DataLife: record({ value: needed(number), unit: needed(text) }),
});
export type ConsentTerms = Read<typeof ConsentTerms>;

/** The same terms as the customer reads them. */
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
  const often = { From: Frequency.value, To: Frequency.unit.toLowerCase() };
  const rows = {
    duration: dates.join(' - '),
    period: translate('informationFetchUpto', often),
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
