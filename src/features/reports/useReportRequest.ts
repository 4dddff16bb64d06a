import { useState } from 'react';
import { useStore } from '#/core/store';
import { tellFailure } from '#/core/toasts';
import { type Delivery, type ReportRequest, requestReport } from './requestReport';

/** Requests one report at a time. `success` is for the sheet that confirms it. */
export function useReportRequest() {
  const [state, setState] = useState<'idle' | 'busy' | 'done'>('idle');
  // Stored, because the customer may change the choice while the report is being created.
  const [delivery, setDelivery] = useState<Delivery>('email');
  const send = async (request: ReportRequest) => {
    const userId = useStore.getState().user?.id;
    setState('busy');
    setDelivery(request.kind === 'holding_report' ? 'email' : request.delivery);
    try {
      await requestReport(request);
      setState('done');
    } catch (error) {
      tellFailure(userId, error);
      setState('idle');
    }
  };
  const onClose = () => setState('idle');
  return { send, isBusy: state === 'busy', success: { isVisible: state === 'done', delivery, onClose } };
}
