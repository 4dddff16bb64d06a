import { publishReportEvent } from '../events/events';
import { isOurToken } from '../session/tokenRefresh';
import { useAppContext } from '../state/AppContext';
import { useTranslations } from '../state/SdkContext';
import { reportApproved } from './reportApproved';
import type { ConsentResponse } from './types';

/** Reports approved accounts to the bank. Those that can't be reported count as not approved. */
export function useReport() {
  const { user, undoApprove } = useAppContext();
  const translate = useTranslations();
  return async (responses: ConsentResponse[]) => {
    const approved = responses.filter(({ status }) => status === 'SUCCESS');
    if (!approved.length) return;
    const isReported = await reportApproved(user.token, approved);
    // Another customer may be using the phone by now.
    if (isOurToken(user.token)) publishReportEvent(isReported ? undefined : translate('notAllAdded'));
    if (!isReported) undoApprove(approved.map(({ linkRefNumber }) => linkRefNumber));
  };
}
