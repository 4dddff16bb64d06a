import { useRequests } from '../session/useRequests';
import { ConsentDetailBuilder } from '../socket/builders';
import { Urns } from '../socket/urns';
import { useAppContext } from '../state/AppContext';
import { useTranslations } from '../state/SdkContext';
import { ConsentTerms, getConsentDetailsObject } from './consentDetails';

/**
 * Returns a function that loads the terms of a consent: the current one, unless it gets another handle. It resolves
 * with whether the terms could be read.
 */
export function useConsentTerms() {
  const { user, flow, setConsentData, setConsentDetails } = useAppContext();
  const translate = useTranslations();
  const { sendRequest } = useRequests();
  return async (consentHandle?: string): Promise<boolean> => {
    const message = new ConsentDetailBuilder(user.sessionId)
      .setUserID(user.id)
      .setConsentHandleId(consentHandle ?? user.consentHandle)
      .build();
    const reply = await sendRequest(message, [
      Urns.consentRequestDetails,
      Urns.consentRequestDetailsResponse,
    ]);
    const terms = reply?.payload.status === 'SUCCESS' && ConsentTerms(reply.payload);
    if (!terms) return false;
    setConsentData(terms);
    setConsentDetails(getConsentDetailsObject(terms, translate, flow));
    return true;
  };
}
