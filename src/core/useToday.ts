import { useEffect, useState } from 'react';
import { after } from './clock';
import { getEndOfDate, momentDate, utcToIsoDateConversion } from './dates';

/** The date of today. A screen that is open at midnight is drawn again. */
export function useToday() {
  const [date, setDate] = useState(utcToIsoDateConversion);
  useEffect(
    () => after(getEndOfDate('day').diff(momentDate()) + 1, () => setDate(utcToIsoDateConversion())),
    [date],
  );
  return date;
}
