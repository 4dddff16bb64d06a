import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { consentStatusOf } from '../accounts/consentStatusOf';
import type { AggregatorAccount, ConsentResponse } from '../accounts/types';
import { useReport } from '../accounts/useReport';
import { generateConsentHandles } from '../backend/calls';
import { errorPageFor } from '../backend/fetchService';
import type { ErrorKind } from '../kit/ErrorPage';
import { Loading } from '../kit/Loading';
import { SafeArea } from '../kit/SafeArea';
import { Navigation } from '../navigation/Navigation';
import routes, { useScreenParams } from '../navigation/routes';
import { useBlockBack } from '../session/useBlockBack';
import { useRequests } from '../session/useRequests';
import { ConsentRequestBuilder } from '../socket/builders';
import { Urns } from '../socket/urns';
import { useAppContext } from '../state/AppContext';

/** Gives consent for the selected accounts, each by its own message and handle, while the customer waits. */
export function Redirection() {
  const {
    workflow = 'FETCHING_ACCOUNTS',
    accounts = [],
    title,
    description,
  } = useScreenParams<'pellar_sdk_redirect'>();
  const { user, flow, discoveryBank, approve } = useAppContext();
  const { sendRequest, call } = useRequests();
  const report = useReport();
  const [errorType, setErrorType] = useState<ErrorKind>();
  /** Approved, but not reported to the bank yet. */
  const unreported = useRef<ConsentResponse[]>([]);

  /** Gives consent for one account. */
  async function giveConsent(account: AggregatorAccount, handleId = ''): Promise<ConsentResponse> {
    const { linkRefNumber = '', accType, accRefNumber, maskedAccNumber, FIType } = account;
    const fipId = account.fipId || discoveryBank.fipId;
    const fipName = account.fipName || discoveryBank.fipName;
    const data = { linkRefNumber, accType, accRefNumber, maskedAccNumber, FIType, fipId, fipName };
    const request = new ConsentRequestBuilder(user)
      .setAccount([data])
      .setFIPId(fipId)
      .setConsentHandleId(handleId);
    const response = { ...data, handleId, mid: request.getMessageID() };
    // The bank has issued fewer handles than requested.
    if (!handleId) return { ...response, status: 'FAILURE' };
    const status = consentStatusOf(await sendRequest(request.build(), [Urns.accountConsentRequest]));
    if (status === 'SUCCESS') {
      approve([linkRefNumber]);
      unreported.current.push({ ...response, status });
    }
    return { ...response, status };
  }

  const submitConsent = useEffectEvent(async () => {
    if (workflow === 'FETCHING_ACCOUNTS') return;
    const handles = [user.consentHandle];
    if (accounts.length > 1) {
      const request = generateConsentHandles(user.token, accounts.length - 1, user.signedInUser, flow);
      const result = await call(request);
      if (!result.success) return setErrorType(errorPageFor(result));
      handles.push(...(result.data.payload.consentHandles ?? []));
    }
    const consentResponses = await Promise.all(
      accounts.map((account, index) => giveConsent(account, handles[index])),
    );
    // The next screen reports them.
    unreported.current = [];
    Navigation.resetStack(routes.CONSENT_APPROVED, { params: { consentResponses } });
  });
  // The aggregator may close the connection during the approvals. Accounts that were approved by then still count.
  const reportUnreported = useEffectEvent(() => report(unreported.current));
  useEffect(() => {
    submitConsent();
    return () => void reportUnreported();
  }, []);

  useBlockBack(errorType === undefined);

  if (errorType) return <SafeArea apiError errorType={errorType} retry={Navigation.back} />;
  return <Loading title={title} description={description} />;
}
