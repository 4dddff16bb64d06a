import { useDeferredValue } from 'react';
import { create } from 'zustand';
import { cacheService, localAuthKeys } from '#/core/cache';
import { useOnMount } from '#/core/hooks/useOnMount';
import { boolean } from '#/core/schema';

const KEY = localAuthKeys.isDashboardAmountVisible;

/** Shared, since the dashboard exists both as a tab and as a screen. */
const useChoice = create(() => ({ isAmountVisible: false }));

/**
 * Whether amounts are visible. They stay hidden until the customer's choice has been read. The eye button reacts to the
 * touch at once, and the amounts follow.
 */
export const useIsAmountVisible = () => useDeferredValue(useChoice(state => state.isAmountVisible));

export function useAmountVisibility() {
  const isAmountVisible = useChoice(state => state.isAmountVisible);
  const choose = (isVisible: boolean) => {
    useChoice.setState({ isAmountVisible: isVisible });
    cacheService.set(KEY, isVisible);
  };
  useOnMount(() => {
    cacheService.get(KEY, boolean).then(saved => choose(saved ?? true));
  });
  return { isAmountVisible, toggleIsAmountVisible: () => choose(!isAmountVisible) };
}
