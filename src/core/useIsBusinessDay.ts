import { useStore } from './store';
import { useToday } from './useToday';

/** Whether fund houses take orders today. While nobody knows, they don't. */
export function useIsBusinessDay(): boolean {
  const calendar = useStore(state => state.businessCalendarDate);
  const today = useToday();
  return Boolean(calendar?.find(({ date }) => date === today)?.businessDayEquity);
}
