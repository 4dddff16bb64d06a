import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { onReply } from '../socket/sendRequest';
import { useAppContext } from '../state/AppContext';
import { consentStatusOf } from './consentStatusOf';
import type { ConsentResponse } from './types';
import { useReport } from './useReport';

/** The outcomes of the requested consents, including late answers. Approved ones are reported to the bank. */
export function useConsentResponses(received: ConsentResponse[]) {
  const { approvedAccounts, approve } = useAppContext();
  const report = useReport();
  const [responses, setResponses] = useState(received);
  const settled = useRef(new Set<string>());

  const reportReceived = useEffectEvent(() => void report(received));
  const handleLateAnswer = useEffectEvent((mid: string | undefined, status: ConsentResponse['status']) => {
    const late = received.find(one => one.mid === mid && one.status === 'PENDING');
    // Answers may arrive twice, and many at once: faster than the screen re-renders.
    if (!late || status === 'PENDING' || settled.current.has(late.mid)) return;
    settled.current.add(late.mid);
    setResponses(before => before.map(one => (one.mid === mid ? { ...one, status } : one)));
    if (status !== 'SUCCESS') return;
    approve([late.linkRefNumber]);
    report([{ ...late, status }]);
  });
  useEffect(() => {
    reportReceived();
    // Goes on after this screen: the customer may add other accounts before the last answer arrives.
    onReply(reply => handleLateAnswer(reply.header.mid, consentStatusOf(reply)));
  }, []);

  // Accounts that couldn't be reported to the bank aren't added, whatever the aggregator said.
  const outcomes = responses.map(one =>
    one.status === 'SUCCESS' && !approvedAccounts.includes(one.linkRefNumber)
      ? { ...one, status: 'FAILURE' as const }
      : one,
  );
  const ofStatus = (status: ConsentResponse['status']) => outcomes.filter(one => one.status === status);
  return [...ofStatus('SUCCESS'), ...ofStatus('PENDING'), ...ofStatus('FAILURE')];
}
