import type { Dayjs } from 'dayjs';
import { useEffect, useState } from 'react';
import { after } from './clock';
import { currentMomentTimeIST, momentDate } from './dates';

function useDateOf(time: () => Dayjs) {
  const today = () => time().format('YYYY-MM-DD');
  const [date, setDate] = useState(today);
  useEffect(() => after(time().endOf('day').diff(time()) + 1, () => setDate(today())), [date]);
  return date;
}

/** The date of today. A screen that is open at midnight is drawn again. */
export const useToday = () => useDateOf(momentDate);

/** The same where the orders are carried out. */
export const useTodayInIndia = () => useDateOf(currentMomentTimeIST);
