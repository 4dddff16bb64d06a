import { generateConsentHandles } from '../backend/calls';
import { errorPageFor } from '../backend/fetchService';
import type { ErrorKind } from '../kit/ErrorPage';
import type { Flow } from '../settings/constants';
import { useAppContext } from '../state/AppContext';
import { useRequests } from './useRequests';

interface Answer {
  consentHandle?: string;
  /** The error page to show if there is no handle. */
  errorType?: ErrorKind;
}

/** Returns a function that requests the handle of the next consent from the bank, and stores it. */
export function useConsentHandle() {
  const { user, setConsentHandle } = useAppContext();
  const { call } = useRequests();
  return async (flow?: Flow | ''): Promise<Answer> => {
    const result = await call(generateConsentHandles(user.token, 1, user.signedInUser, flow));
    if (!result.success) return { errorType: errorPageFor(result) };
    const consentHandle = result.data.payload.consentHandles?.[0] ?? '';
    setConsentHandle(consentHandle);
    return { consentHandle };
  };
}
