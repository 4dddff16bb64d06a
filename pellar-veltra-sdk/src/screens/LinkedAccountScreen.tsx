import { useState } from 'react';
import { useOnMount } from '#/core/hooks/useOnMount';
import { AccountChoice } from '../accounts/AccountChoice';
import { getAccountList } from '../accounts/accounts';
import { searchPage } from '../accounts/animations';
import type { AggregatorAccount } from '../accounts/types';
import { useConsentTerms } from '../accounts/useConsentTerms';
import { useLinkedAccounts } from '../accounts/useLinkedAccounts';
import type { ErrorKind } from '../kit/ErrorPage';
import { Loading } from '../kit/Loading';
import { SafeArea } from '../kit/SafeArea';
import { navigateOnAccountType } from '../navigation/discovery';
import { Navigation } from '../navigation/Navigation';
import routes from '../navigation/routes';
import { useConsentHandle } from '../session/useConsentHandle';
import { useExitSdk } from '../session/useExitSdk';
import { useAppContext } from '../state/AppContext';
import { useSdkContext, useTranslations } from '../state/SdkContext';

/** The accounts that the customer has linked before, with the terms under which they can be added. */
export function LinkedAccountScreen() {
  const { user, flow, channelAssetMapping, bankList } = useAppContext();
  const { commonMisc } = useSdkContext();
  const translate = useTranslations();
  const exit = useExitSdk();
  const requestHandle = useConsentHandle();
  const fetchLinkedAccounts = useLinkedAccounts();
  const fetchConsentDetails = useConsentTerms();
  /** Only set once there is something to choose from. */
  const [accounts, setAccounts] = useState<AggregatorAccount[]>();
  const [errorType, setErrorType] = useState<ErrorKind>();

  const gotoNext = () => navigateOnAccountType(flow, commonMisc);
  const approve = (selected: AggregatorAccount[]) =>
    Navigation.navigate(routes.REDIRECT, {
      params: { workflow: 'LINKED_ACCOUNTS_APPROVAL', accounts: selected },
    });

  const load = async () => {
    const requestedHandle = user.consentHandle ? undefined : await requestHandle(flow);
    if (requestedHandle?.errorType) return setErrorType(requestedHandle.errorType);
    const linked = await fetchLinkedAccounts();
    // Until the next render, `user` has no handle yet.
    const hasTerms = linked !== undefined && (await fetchConsentDetails(requestedHandle?.consentHandle));
    if (!hasTerms) return setErrorType('api');
    // If the list was refused, the search requests it again.
    const found = (linked ?? []).map(account => {
      const bank = bankList[account.fipId ?? ''];
      return {
        ...account,
        fipName: account.fipName || bank?.fipName,
        selected: !account.approved,
        entityLogoUri: bank?.images?.icon_square,
      };
    });
    const [selectable] = getAccountList(found, '', flow, channelAssetMapping);
    if (selectable.data.length) setAccounts(found);
    else gotoNext();
  };
  useOnMount(() => void load());

  if (!errorType && !accounts) return <Loading {...searchPage(flow, translate)} />;
  return (
    <SafeArea apiError={errorType !== undefined} errorType={errorType} retry={exit}>
      {accounts && (
        <AccountChoice
          subtitle="foundAccountLinked"
          accounts={accounts}
          confirmText="approve"
          onConfirm={approve}
          onAddOthers={gotoNext}
        />
      )}
    </SafeArea>
  );
}
