import { useStore } from '../store';
import { useToday } from './useToday';

/** Whether fund houses take orders today. False until that is known. */
export function useIsBusinessDay(): boolean {
  const calendar = useStore(state => state.businessCalendarDate);
  const today = useToday();
  return Boolean(calendar?.find(({ date }) => date === today)?.businessDayEquity);
}
