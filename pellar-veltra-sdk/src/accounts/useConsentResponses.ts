import { useEffect, useEffectEvent, useState } from 'react';
import { onReply } from '../socket/ask';
import { useAppContext } from '../state/AppContext';
import { statusOf } from './statusOf';
import type { ConsentResponse } from './types';
import { useReport } from './useReport';

/** What became of the consents that were asked for. Approved ones are reported to the bank, late answers are heard. */
export function useConsentResponses(received: ConsentResponse[]) {
  const { approve } = useAppContext();
  const report = useReport();
  const [responses, setResponses] = useState(received);

  const begin = useEffectEvent(() => void report(received));
  const take = useEffectEvent((mid: string | undefined, status: ConsentResponse['status']) => {
    const late = responses.find(one => one.mid === mid && one.status === 'PENDING');
    if (!late) return;
    const settled = { ...late, status };
    setResponses(responses.map(one => (one === late ? settled : one)));
    if (status !== 'SUCCESS') return;
    approve([late.linkRefNumber]);
    report([settled]);
  });
  useEffect(() => {
    begin();
    return onReply(reply => take(reply.header.mid, statusOf(reply)));
  }, []);

  const ofStatus = (status: ConsentResponse['status']) => responses.filter(one => one.status === status);
  return [...ofStatus('SUCCESS'), ...ofStatus('PENDING'), ...ofStatus('FAILURE')];
}
