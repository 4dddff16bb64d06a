import dayjs, { type Dayjs, type ManipulateType, type OpUnitType, type QUnitType } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';
import { now } from './clock';

dayjs.extend(advancedFormat);
dayjs.extend(customParseFormat);
dayjs.extend(utc);

/** A text, the text of a time stamp, or a date of any kind. */
export type DateValue = string | number | Date | Dayjs | null | undefined;

/** India has one zone and no summer time: minutes ahead of UTC. */
const IST_OFFSET = 330;

/**
 * The bank's days are India's, also for who travels. A moment becomes a date with the day and the hour that clocks in India
 * show then, so that it compares with plain days and with those that a calendar on this phone offers.
 */
const inIndia = (moment: Dayjs) =>
  moment.utcOffset() === IST_OFFSET
    ? moment
    : // By way of UTC: `utcOffset(…)` errs on days when the phone's own clock is put forward or back.
      dayjs(moment.utc().add(IST_OFFSET, 'minute').format('YYYY-MM-DDTHH:mm:ss.SSS'));

const current = () => inIndia(dayjs(now()));

/** A text that names a moment, which has another date elsewhere: "…T18:30:00Z", "…T00:00:00+05:30". */
const isMoment = (value: DateValue) =>
  typeof value === 'string' && /(Z|:\d\d(\.\d+)?[+-]\d\d:?\d\d)$/.test(value);

/** A missing date is an invalid one, never today. What names no moment is a day, and the same everywhere. */
function read(value: DateValue): Dayjs {
  if (typeof value === 'number' || isMoment(value)) return inIndia(dayjs(value));
  const isTimeStamp = typeof value === 'string' && /^\d{10,}$/.test(value);
  return isTimeStamp ? inIndia(dayjs(Number(value))) : dayjs(value ?? null);
}

/**
 * Reads a text in its pattern. What the pattern lacks is taken from today: "17th" is a day of this month. The 31st is
 * one of the next month, where this one is shorter.
 */
function parse(value: DateValue, format?: string, strict?: boolean): Dayjs {
  if (!format || value instanceof Date || dayjs.isDayjs(value)) return read(value);
  let text = String(value ?? '');
  const [day, isOrdinal] = /^\d{1,2}(st|nd|rd|th)?$/.exec(text) ?? [];
  let pattern = format;
  // "17" is read like "17th". A day may stand alone even where its pattern has the month too.
  if (day && !format.includes('Y')) pattern = isOrdinal ? 'Do' : 'D';
  else if (!/\d(st|nd|rd|th)/.test(text)) pattern = format.replace('Do', 'D');
  const month = current().add(Number.parseInt(text, 10) > current().daysInMonth() ? 1 : 0, 'month');
  const complete = (part: string) => {
    text += ` ${month.format(part)}`;
    pattern += ` ${part}`;
  };
  if (pattern.includes('D')) {
    if (!pattern.includes('M')) complete('MM');
    if (!pattern.includes('Y')) complete('YYYY');
  }
  return dayjs(text, pattern, strict);
}

/** A moment in India, as the bank takes it. */
const MOMENT = 'YYYY-MM-DDTHH:mm:ss[+05:30]';

/** What can't be read, or isn't there, has no text. */
const write = (date: Dayjs, format = MOMENT) => (date.isValid() ? date.format(format) : '');

// Texts

/** Today in a pattern, or as ISO 8601. */
export const formatToday = (format?: string) => write(current(), format);

/** A date in a pattern, or as ISO 8601. */
export const formatDateWithCustomFormat = (date: DateValue, format?: string) => write(read(date), format);

export const formatDateWithCustomMomentFormat = (
  value: DateValue,
  inputFormat: string,
  outputFormat: string,
  strict?: boolean,
) => write(parse(value, inputFormat, strict), outputFormat);

export const modifyDateAndFormat = (
  date: DateValue,
  amount: number,
  unit: ManipulateType,
  outputFormat: string,
  inputFormat?: string,
) => write(parse(date, inputFormat).add(amount, unit), outputFormat);

/** Now, as a time stamp for the bank. */
export const momentISOString = () => new Date(now()).toISOString();

/** A date as the bank takes it where it wants the time of UTC. */
export const isoStringOf = (date: DateValue) => new Date(formatDateWithCustomFormat(date)).toISOString();

/** Today in India, as the bank's business calendar writes its days. */
export const utcToIsoDateConversion = () => currentMomentTimeIST().format('YYYY-MM-DD');

// Dates

export const momentCustomFormatDate = parse;

/** A date, or now when it is called without one. */
export const momentDate = (...value: [DateValue?]) => (value.length ? read(value[0]) : current());

export const changeDate = (amount: number, unit: ManipulateType, base?: DateValue, baseFormat?: string) =>
  (base ? parse(base, baseFormat) : current()).add(amount, unit);

export const changeExistingDate = (date: DateValue, amount: number, unit: ManipulateType) =>
  read(date).add(amount, unit);

export const subtractDaysFromcurrentDate = (amount: number, unit: ManipulateType, from?: DateValue) =>
  (from ? read(from) : current()).subtract(amount, unit);

export const getEndOfDate = (unit: OpUnitType) => current().endOf(unit);

// Differences

/** Whole units that have passed since a date. */
export const diffDateFromCurrent = (date: DateValue, unit: QUnitType | OpUnitType) =>
  current().diff(read(date), unit);

/** Whole units until a date. */
export const findTimeGap = (date: DateValue, unit: QUnitType | OpUnitType, format?: string) =>
  parse(date, format).diff(current(), unit);

/** How long `start` lies after `end`; in whole units unless it is to be precise. */
export const dateDiffStartAndEndDate = (
  start: DateValue,
  end: DateValue,
  unit: QUnitType | OpUnitType,
  precise?: boolean,
) => read(start).diff(read(end), unit, precise);

/** For sorting: oldest first. */
export const dateDiffirence = (a: DateValue, b: DateValue) => read(a).diff(read(b));

export const isAfterDate = (a: DateValue, b: DateValue) => read(a).isAfter(read(b));

// Checks

export const isMomentObj = (value: DateValue) => read(value).isValid();

const ISO_DATE = /^\d{4}-\d{2}-\d{2}(T\d{2}:\d{2}(:\d{2}(\.\d+)?)?(Z|[+-]\d{2}:?\d{2})?)?$/;

/** A day that the calendar has, with or without a time. */
export const isValidISO_8601Date = (value: string) =>
  ISO_DATE.test(value) && dayjs(value.slice(0, 10), 'YYYY-MM-DD', true).isValid() && read(value).isValid();

// Parts. Months count from 0.

export const getCurrentDate = () => current().date();
export const getCurrentMonth = (date?: DateValue) => (date ? read(date) : current()).month();
export const getCurrentYear = () => current().year();
export const getMonthFromCustomDate = (date: DateValue, format: string) => parse(date, format).month();
export const parseDate = (date: DateValue, format: string) => parse(date, format).date();

// Names that speak of India's time, by which everything here goes.

export const convertToISTWithoutFormat = read;
export const currentMomentTimeIST = current;
export const convertToIST = formatDateWithCustomFormat;
export const formatDateWithCustomFormatInIST = formatDateWithCustomFormat;
