import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether the surrounding screen is the one in front. Always true outside of screens. */
export function useIsScreenFocused() {
  const navigation = useContext(NavigationContext);
  const follow = (tell: () => void) => {
    const unsubscribers = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
    return () => {
      for (const cancel of unsubscribers) cancel?.();
    };
  };
  return useSyncExternalStore(follow, () => navigation?.isFocused() ?? true);
}
