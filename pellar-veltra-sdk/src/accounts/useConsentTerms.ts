import { useRequests } from '../session/useRequests';
import { ConsentDetailBuilder } from '../socket/builders';
import { Urns } from '../socket/urns';
import { useAppContext } from '../state/AppContext';
import { useTranslations } from '../state/SdkContext';
import { ConsentTerms, getConsentDetailsObject } from './consentDetails';

/** Fetches the terms of the consent that a handle stands for. Gives whether they are there to be read. */
export function useConsentTerms() {
  const { user, flow, setConsentData, setConsentDetails } = useAppContext();
  const translate = useTranslations();
  const { ask } = useRequests();
  return async (consentHandle = user.consentHandle): Promise<boolean> => {
    const message = new ConsentDetailBuilder(user.sessionId)
      .setUserID(user.id)
      .setConsentHandleId(consentHandle)
      .build();
    const reply = await ask(message, [Urns.consentRequestDetails, Urns.consentRequestDetailsResponse]);
    const terms = reply?.payload.status === 'SUCCESS' && ConsentTerms(reply.payload);
    if (!terms) return false;
    setConsentData(terms);
    setConsentDetails(getConsentDetailsObject(terms, translate, flow));
    return true;
  };
}
