import { CommonActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { sessionState, setSessionState } from '#/core/session/state';

/**
 * While the MPIN page shows, nobody is signed in, and the stack below it is empty. Other screens would keep their
 * sheets, timers and figures for whoever holds the phone now.
 */
export function useClearStackBelow() {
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
