import { useState } from 'react';
import { useStore } from '#/core/store';
import { DPSCUnsecureNetworkModal } from './DPSCUnsecureNetworkModal';
import { MaliciousModal } from './MaliciousModal';

/** The warnings about an unsafe network and about harmful apps. */
export function ThreatWarnings() {
  const apps = useStore(state => state.lookoutMaliciousAppData);
  /** The scanner may find more apps later. The customer is warned of those, too. */
  const [accepted, setAccepted] = useState<typeof apps>(null);
  return (
    <>
      <DPSCUnsecureNetworkModal />
      <MaliciousModal canShow={apps !== accepted} setCanShow={() => setAccepted(apps)} />
    </>
  );
}
