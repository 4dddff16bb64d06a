import { useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { consentJourneyCount } from './openConsent';

/** Calls a function when a consent journey has ended, but only once: the consent package may report each end twice. */
export function useConsentEnd(onEnd: (isApproved: boolean) => void) {
  const handleEnd = useEffectEvent(onEnd);
  useEffect(() => {
    // The first report may have opened this screen. The second one must not count here.
    let lastHandled = consentJourneyCount();
    const exit = DeviceEventEmitter.addListener('pellarExit', (ended?: { consentApproved?: boolean }) => {
      if (lastHandled === consentJourneyCount()) return;
      lastHandled = consentJourneyCount();
      handleEnd(ended?.consentApproved === true);
    });
    return () => exit.remove();
  }, []);
}
