import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { cacheService, localAuthKeys } from '#/core/cache';

const KEY = localAuthKeys.isDashboardAmountVisible;

/** The customer's choice to show or hide their money. Until it is known, nothing shows. */
export function useAmountVisibility() {
  const [isAmountVisible, setIsAmountVisible] = useState(false);

  const choose = (isVisible: boolean) => {
    setIsAmountVisible(isVisible);
    cacheService.set(KEY, isVisible);
  };
  // The dashboard can stand in two places; each follows the choice that was made last.
  useFocusEffect(
    useCallback(() => {
      cacheService.get<boolean>(KEY).then(saved => choose(saved ?? true));
    }, []),
  );
  return { isAmountVisible, toggleIsAmountVisible: () => choose(!isAmountVisible) };
}
