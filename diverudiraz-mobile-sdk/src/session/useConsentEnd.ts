import { useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { journeysBegun } from './openConsent';

/** Runs when a consent journey has ended. The consent package tells of each end twice. */
export function useConsentEnd(act: (isApproved: boolean) => void) {
  const end = useEffectEvent(act);
  useEffect(() => {
    let heard = journeysBegun();
    const exit = DeviceEventEmitter.addListener('pellarExit', (ended?: { consentApproved?: boolean }) => {
      if (heard === journeysBegun()) return;
      heard = journeysBegun();
      end(ended?.consentApproved === true);
    });
    return () => exit.remove();
  }, []);
}
