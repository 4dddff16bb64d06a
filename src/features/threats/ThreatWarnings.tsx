import { useState } from 'react';
import { useStore } from '#/core/store';
import { DPSCUnsecureNetworkModal } from './DPSCUnsecureNetworkModal';
import { MaliciousModal } from './MaliciousModal';

/**
 * The warnings of threats to the phone. Every screen whose sheets wait for a safe phone needs them: otherwise its
 * buttons would do nothing, without a reason.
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
