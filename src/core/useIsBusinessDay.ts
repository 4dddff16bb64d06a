import { utcToIsoDateConversion } from './dates';
import { useStore } from './store';
import { useToday } from './useToday';

/** Whether fund houses take orders today. While nobody knows, they don't. */
export function useIsBusinessDay(): boolean {
  useToday();
  const calendar = useStore(state => state.businessCalendarDate);
  const today = utcToIsoDateConversion();
  return Boolean(calendar?.find(({ date }) => date === today)?.businessDayEquity);
}
