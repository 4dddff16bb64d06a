import { useState } from 'react';
import { useBankChange } from '#/core/hooks/useBankCall';
import { type Delivery, type ReportRequest, requestReport } from './requestReport';

/** Requests one report at a time. `success` is for the sheet that confirms it. */
export function useReportRequest() {
  const [isDone, setIsDone] = useState(false);
  // Stored, because the customer may change the choice while the report is being created.
  const [delivery, setDelivery] = useState<Delivery>('email');
  const [send, isBusy] = useBankChange(async (request: ReportRequest) => {
    setDelivery(request.kind === 'holding_report' ? 'email' : request.delivery);
    await requestReport(request);
    setIsDone(true);
  });
  const onClose = () => setIsDone(false);
  return { send, isBusy, success: { isVisible: isDone, delivery, onClose } };
}
