import { useEffect, useState } from 'react';
import { onAppState } from '#/platform/appState';
import { after } from '../clock';
import { momentDate, utcToIsoDateConversion } from './dates';

/** When the second part of today begins, if a `time` like "14:00:00" splits the day in two. */
const secondPartOfToday = (time?: string) => time && `${utcToIsoDateConversion()}T${time}`;

/** The beginning of the current part of the day: "2026-03-31", or from `time` on "2026-03-31T14:00:00". */
function partOfDay(time?: string): string {
  const secondPart = secondPartOfToday(time);
  return secondPart && momentDate().diff(momentDate(secondPart)) >= 0 ? secondPart : utcToIsoDateConversion();
}

function millisecondsUntilNextPart(time?: string) {
  const now = momentDate();
  const partStarts = [momentDate(secondPartOfToday(time)), now.add(1, 'day').startOf('day')];
  return Math.min(...partStarts.map(partStart => partStart.diff(now)).filter(wait => wait > 0));
}

/** The beginning of the current part of the day. The screen re-renders when the next part begins. */
export function usePartOfDay(time?: string): string {
  const [part, setPart] = useState(() => partOfDay(time));
  useEffect(() => {
    let cancel = () => {};
    const update = () => {
      cancel();
      // The timer is set first. If a part begins between these two lines, one of them notices.
      cancel = after(millisecondsUntilNextPart(time), update);
      setPart(partOfDay(time));
    };
    update();
    // Timers stop while a phone sleeps.
    const unsubscribe = onAppState(state => state === 'active' && update());
    return () => {
      cancel();
      unsubscribe();
    };
  }, [time]);
  return part;
}

/** Today's date. A screen that is open at midnight re-renders. */
export const useToday = () => usePartOfDay();
