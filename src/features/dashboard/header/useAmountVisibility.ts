import { useEffect, useEffectEvent } from 'react';
import { create } from 'zustand';
import { cacheService, localAuthKeys } from '#/core/cache';
import { flag } from '#/core/records';

const KEY = localAuthKeys.isDashboardAmountVisible;

/** One choice for the whole dashboard, which can stand in two places. */
const useChoice = create(() => ({ isAmountVisible: false }));

/** Whether the customer lets the dashboard show their money. Until that is known, it doesn't. */
export const useIsAmountVisible = () => useChoice(state => state.isAmountVisible);

export function useAmountVisibility() {
  const isAmountVisible = useIsAmountVisible();
  const choose = (isVisible: boolean) => {
    useChoice.setState({ isAmountVisible: isVisible });
    cacheService.set(KEY, isVisible);
  };
  const begin = useEffectEvent(choose);
  useEffect(() => {
    cacheService.get(KEY, flag).then(saved => begin(saved ?? true));
  }, []);
  return { isAmountVisible, toggleIsAmountVisible: () => choose(!isAmountVisible) };
}
