import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether the surrounding screen is the one in front. Always true outside of screens. */
export function useIsScreenFocused() {
  const navigation = useContext(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const unsubscribers = [
      navigation?.addListener('focus', onChange),
      navigation?.addListener('blur', onChange),
    ];
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe?.();
    };
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
