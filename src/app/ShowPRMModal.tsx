import { useEffect, useState } from 'react';
import { lazyComponent } from '#/components/global/lazyComponent';
import { appEvents, type PrmErrorMessage } from '#/core/events';
import { getCurrentRoute, navigate } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';

const PrmSheet = lazyComponent(async () => (await import('./PrmSheet')).PrmSheet, null);

/** Shows a notice, on any screen, when the bank has stopped a request. */
export function ShowPRMModal() {
  const [isVisible, setIsVisible] = useState(false);
  const [message, setMessage] = useState<PrmErrorMessage>();

  useEffect(() => {
    const show = (newMessage: PrmErrorMessage) => {
      setMessage(newMessage);
      setIsVisible(useStore.getState().isPrmFeatureEnabled);
    };
    appEvents.on('prm_error_event', show);
    return () => appEvents.off('prm_error_event', show);
  }, []);

  const leave = () => {
    setIsVisible(false);
    // The customer stays on the MPIN page, and can try again.
    if (getCurrentRoute() === 'signInMpin') return;
    if (useStore.getState().user) navigate('landing', { screen: 'dashboard' });
    else navigate('app_journey', {});
  };
  return message && <PrmSheet message={message} isVisible={isVisible} onLeave={leave} />;
}
