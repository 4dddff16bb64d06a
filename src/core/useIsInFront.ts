import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether the screen around this is the one that shows. What stands outside all screens always is. */
export function useIsInFront() {
  const navigation = useContext(NavigationContext);
  const follow = (tell: () => void) => {
    const callsOff = [navigation?.addListener('focus', tell), navigation?.addListener('blur', tell)];
    return () => {
      for (const callOff of callsOff) callOff?.();
    };
  };
  return useSyncExternalStore(follow, () => navigation?.isFocused() ?? true);
}
