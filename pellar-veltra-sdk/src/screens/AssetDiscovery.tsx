import { useEffect, useState } from 'react';
import { searchPage } from '../accounts/animations';
import { BankChoice } from '../accounts/BankChoice';
import { MissingAccountsSheet } from '../accounts/CantSeeAllYourAccounts';
import { UnreachableBanksSheet } from '../accounts/UnreachableBanksSheet';
import { useParallelDiscovery } from '../accounts/useParallelDiscovery';
import { screenEvent } from '../events/events';
import { Loading } from '../kit/Loading';
import routes, { useScreenParams } from '../navigation/routes';
import { useBackToAccountType } from '../session/useBackToAccountType';
import { useAppContext } from '../state/AppContext';
import { useTranslations } from '../state/SdkContext';

/** Searches the depositories for demat accounts. */
export function AssetDiscovery() {
  const { fipIds = [] } = useScreenParams<'pellar_sdk_asset_discovery'>();
  const { user } = useAppContext();
  const translate = useTranslations();
  const gotoAccountType = useBackToAccountType();
  const findings = useParallelDiscovery(fipIds);
  const [isErrorDismissed, setIsErrorDismissed] = useState(false);

  useEffect(() => screenEvent(routes.ASSET_DISCOVERY), []);

  if (!findings) return <Loading {...searchPage('EQUITY', translate)} />;
  const { banks, failed } = findings;
  return (
    <BankChoice subtitle="foundEquityAccounts" banks={banks} onAddOthers={gotoAccountType}>
      <UnreachableBanksSheet
        visible={!isErrorDismissed}
        names={failed.map(({ abbrevation }) => abbrevation)}
        onProceed={() => setIsErrorDismissed(true)}
        secondaryText={translate('addMoreAccounts')}
        onSecondary={gotoAccountType}
      />
      <MissingAccountsSheet
        visible={banks.length === 0 && (isErrorDismissed || failed.length === 0)}
        flow="EQUITY"
        mobileNumber={user.mobileNumber}
        onClose={gotoAccountType}
      />
    </BankChoice>
  );
}
