import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { dateFormats } from '#/core/constants';
import {
  diffDateFromCurrent,
  formatDateWithCustomFormat,
  getCurrentYear,
  momentDate,
} from '#/core/dates/dates';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { useApiQuery } from '#/core/query/query';
import {
  array,
  boolean,
  defaultToEmpty,
  type Infer,
  object,
  required,
  string,
  withDefault,
} from '#/core/schema';
import { financialYearOf } from '../financialYears';

const StatementRecord = object({
  clientRefNo: required(string),
  fromDate: string,
  toDate: string,
  generationTime: string,
  currentFinancialYear: boolean,
});
type StatementRecord = Infer<typeof StatementRecord>;

const JUST_NOW = 10;

/** "Current FY 2026 - 2027", "Apr 2025 - Mar 2026". From January to March, no statement is called current. */
function periodName({ fromDate, toDate }: StatementRecord, t: TFunction) {
  const from = momentDate(fromDate);
  if (from.year() === getCurrentYear()) {
    const currentFY = `${from.year()} - ${financialYearOf(toDate) + 1}`;
    return t('reports.current_fy_tenure', { currentFY });
  }
  return [fromDate, toDate]
    .map(date => formatDateWithCustomFormat(date, dateFormats.MMMYYYY_SPACE))
    .join(' - ');
}

const toEarlierStatement = (statement: StatementRecord, t: TFunction) => ({
  ...statement,
  label: periodName(statement, t),
  // A statement that is still being created may have no time.
  downloadedTime:
    statement.generationTime &&
    (diffDateFromCurrent(statement.generationTime, 'minutes') < JUST_NOW
      ? t('reports.just_downloaded')
      : t('reports.downloaded_on', {
          downloadedTime: formatDateWithCustomFormat(statement.generationTime, dateFormats.DDMMMYYYY_SPACE),
        })),
  financialStartYear: statement.fromDate,
  downloadedDateTime: statement.generationTime,
});
export type EarlierStatement = ReturnType<typeof toEarlierStatement>;

export function useEarlierStatements() {
  const { t } = useTranslation();
  const { data, ...load } = useApiQuery(
    { path: API_ENDPOINTS.statementMFCentralHistory },
    defaultToEmpty(object({ reportRequests: required(withDefault([], array(StatementRecord))) })),
  );
  return { statements: data?.reportRequests.map(statement => toEarlierStatement(statement, t)), ...load };
}
