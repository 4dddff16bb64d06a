import { CommonActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { sessionState, setSessionState } from '#/core/session/state';

/**
 * While the MPIN is asked for nobody is in, however the customer came here; and no screen lies beneath, with its
 * sheets, timers and figures, for whoever holds the phone now.
 */
export function useNothingBeneath() {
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
