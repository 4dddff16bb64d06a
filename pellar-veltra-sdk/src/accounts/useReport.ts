import { useAppContext } from '../state/AppContext';
import { useTranslations } from '../state/SdkContext';
import { reportApproved } from './reportApproved';
import type { ConsentResponse } from './types';

/** Reports approved accounts to the bank. What it can't be told of counts as not approved. */
export function useReport() {
  const { user, updateUser, takeBack, showToast } = useAppContext();
  const translate = useTranslations();
  return async (responses: ConsentResponse[]) => {
    const approved = responses.filter(({ status }) => status === 'SUCCESS');
    if (!approved.length) return;
    // What the customer does next goes on with the new token.
    if (await reportApproved(user.token, approved, token => updateUser({ token }))) return;
    takeBack(approved.map(({ linkRefNumber }) => linkRefNumber));
    showToast({ type: 'destructive', message: translate('consentFailureDesc') });
  };
}
