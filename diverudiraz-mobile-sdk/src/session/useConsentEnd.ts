import { useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { consentJourneyCount } from './openConsent';

/** Calls a function when a consent journey has ended, but only once: the consent package may report each end twice. */
export function useConsentEnd(act: (isApproved: boolean) => void) {
  const end = useEffectEvent(act);
  useEffect(() => {
    let heard = consentJourneyCount();
    const exit = DeviceEventEmitter.addListener('pellarExit', (ended?: { consentApproved?: boolean }) => {
      if (heard === consentJourneyCount()) return;
      heard = consentJourneyCount();
      end(ended?.consentApproved === true);
    });
    return () => exit.remove();
  }, []);
}
