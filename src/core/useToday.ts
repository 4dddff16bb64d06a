import { useEffect, useState } from 'react';
import { onAppState } from '#/platform/appState';
import { after } from './clock';
import { momentDate, utcToIsoDateConversion } from './dates';

/** When today's second part begins, if a time like "14:00:00" halves the day. */
const halfOfToday = (time?: string) => time && `${utcToIsoDateConversion()}T${time}`;

/** Since when it has been this part of the day. */
function partOfDay(time?: string): string {
  const half = halfOfToday(time);
  return half && momentDate().diff(momentDate(half)) >= 0 ? half : utcToIsoDateConversion();
}

function untilNextPart(time?: string) {
  const start = momentDate();
  const turns = [momentDate(halfOfToday(time)), start.add(1, 'day').startOf('day')];
  return Math.min(...turns.map(turn => turn.diff(start)).filter(wait => wait > 0));
}

/** The same for a screen, which is drawn again when the next part of the day begins. */
export function usePartOfDay(time?: string): string {
  const [part, setPart] = useState(() => partOfDay(time));
  useEffect(() => {
    let callOff = () => {};
    const look = () => {
      callOff();
      // In this order: a part that begins between the two lines is seen by one of them.
      callOff = after(untilNextPart(time), look);
      setPart(partOfDay(time));
    };
    look();
    // While a phone sleeps, its timers stand still.
    const stop = onAppState(state => state === 'active' && look());
    return () => {
      callOff();
      stop();
    };
  }, [time]);
  return part;
}

/** The date of today. A screen that is open at midnight is drawn again. */
export const useToday = () => usePartOfDay();
