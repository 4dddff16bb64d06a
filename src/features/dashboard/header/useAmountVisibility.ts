import { useDeferredValue } from 'react';
import { create } from 'zustand';
import { cacheService, localAuthKeys } from '#/core/cache';
import { useOnMount } from '#/core/hooks/useOnMount';
import { boolean } from '#/core/schema';

const KEY = localAuthKeys.isDashboardAmountVisible;

/** Undefined until it has been read. Shared, since the dashboard exists both as a tab and as a screen. */
const useChoice = create((): { isAmountVisible?: boolean } => ({}));

/**
 * Whether amounts are visible. They stay hidden until the customer's choice has been read. After that, the eye button
 * reacts to the touch at once, and the amounts follow.
 */
export function useIsAmountVisible() {
  const isAmountVisible = useChoice(state => state.isAmountVisible);
  return useDeferredValue(isAmountVisible) ?? isAmountVisible ?? false;
}

export function useAmountVisibility() {
  const { isAmountVisible = false } = useChoice();
  const choose = (isVisible: boolean) => {
    useChoice.setState({ isAmountVisible: isVisible });
    cacheService.set(KEY, isVisible);
  };
  useOnMount(() => {
    cacheService.get(KEY, boolean).then(saved => choose(saved ?? true));
  });
  return { isAmountVisible, toggleIsAmountVisible: () => choose(!isAmountVisible) };
}
