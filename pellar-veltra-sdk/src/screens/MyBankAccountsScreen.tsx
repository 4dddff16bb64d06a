import { useState } from 'react';
import { useOnMount } from '#/core/hooks/useOnMount';
import { AccountChoice } from '../accounts/AccountChoice';
import { useAddAccounts } from '../accounts/useAddAccounts';
import { useConsentTerms } from '../accounts/useConsentTerms';
import { SafeArea } from '../kit/SafeArea';
import { Navigation } from '../navigation/Navigation';
import routes, { useScreenParams } from '../navigation/routes';
import { useExitSdk } from '../session/useExitSdk';
import { useAppContext } from '../state/AppContext';
import { useTranslations } from '../state/SdkContext';

/** The accounts that one bank found. */
export function MyBankAccountsScreen() {
  const { accounts = [] } = useScreenParams<'pellar_sdk_my_bank_account_screen'>();
  const { consentDetails, whileLoading } = useAppContext();
  const translate = useTranslations();
  const exit = useExitSdk();
  const fetchConsentDetails = useConsentTerms();
  const { addAccounts, apiError } = useAddAccounts();
  const [hasNoTerms, setHasNoTerms] = useState(false);

  const load = async () => {
    if (consentDetails) return;
    setHasNoTerms(!(await whileLoading(fetchConsentDetails())));
  };
  useOnMount(() => void load());

  return (
    <SafeArea apiError={apiError || hasNoTerms} retry={exit}>
      {consentDetails && (
        <AccountChoice
          title={translate('linkAndConsent')}
          subtitle="foundBankAcc"
          accounts={accounts}
          confirmText="confirm"
          onConfirm={addAccounts}
          onAddOthers={() => Navigation.resetStack(routes.DISCOVERY_SCREEN)}
        />
      )}
    </SafeArea>
  );
}
