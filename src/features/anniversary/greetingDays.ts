import { cacheService, localAuthKeys } from '#/core/cache';
import { dateFormats } from '#/core/constants';
import { momentCustomFormatDate, momentDate } from '#/core/dates/dates';

const GREETING_DAYS = ['15/01/2025', '16/01/2025', '17/01/2025', '18/01/2025', '19/01/2025'];

export const matchDates = () =>
  GREETING_DAYS.some(day =>
    momentDate().isSame(momentCustomFormatDate(day, dateFormats.DDMMYYYY_SLASH), 'day'),
  );

/** Whether this installation still has the app's birthday to celebrate. */
export const checkIsAnniversaryGreetView = async () =>
  matchDates() && !(await cacheService.get(localAuthKeys.isAppAnniversaryGreeted));
