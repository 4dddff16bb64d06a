import { useEffect, useState } from 'react';
import { after } from './clock';
import { formatDate, getEndOfDate, momentDate } from './dates';

const today = () => formatDate('YYYY-MM-DD');

/** The date of today. A screen that is open at midnight is drawn again. */
export function useToday() {
  const [date, setDate] = useState(today);
  useEffect(() => after(getEndOfDate('day').diff(momentDate()) + 1, () => setDate(today())), [date]);
  return date;
}
