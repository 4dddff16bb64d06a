import { CommonActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { sessionState, setSessionState } from '#/core/session/state';

/**
 * Locks the session and clears the stack below the MPIN page while it shows. Otherwise the screens there would keep
 * their sheets, timers and figures for whoever holds the phone now.
 */
export function useLockOnFocus() {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      if (sessionState() === 'signedIn') setSessionState('locked');
      if (!navigation.canGoBack()) return;
      navigation.dispatch(state =>
        CommonActions.reset({ ...state, index: 0, routes: state.routes.slice(-1) }),
      );
    }, [navigation]),
  );
}
