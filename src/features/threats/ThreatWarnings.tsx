import { useState } from 'react';
import { useStore } from '#/core/store';
import { DPSCUnsecureNetworkModal } from './DPSCUnsecureNetworkModal';
import { MaliciousModal } from './MaliciousModal';

/**
 * Warns of what threatens the phone. For a screen whose sheets wait until the phone is safe: without the warning its
 * buttons would do nothing, and nobody would know why.
 */
export function ThreatWarnings() {
  const apps = useStore(state => state.lookoutMaliciousAppData);
  const [accepted, setAccepted] = useState<typeof apps>(null);
  return (
    <>
      <DPSCUnsecureNetworkModal />
      <MaliciousModal canShow={apps !== accepted} setCanShow={() => setAccepted(apps)} />
    </>
  );
}
