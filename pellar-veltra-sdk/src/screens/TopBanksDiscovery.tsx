import { useEffect, useState } from 'react';
import { useOnChange } from '#/core/hooks/useOnChange';
import { searchPage } from '../accounts/animations';
import { BankChoice } from '../accounts/BankChoice';
import { UnreachableBanksSheet } from '../accounts/UnreachableBanksSheet';
import { useParallelDiscovery } from '../accounts/useParallelDiscovery';
import { screenEvent } from '../events/events';
import { Loading } from '../kit/Loading';
import { Navigation } from '../navigation/Navigation';
import routes from '../navigation/routes';
import { useAppContext } from '../state/AppContext';
import { useSdkContext, useTranslations } from '../state/SdkContext';

/** Searches the top banks for accounts, all at once. */
export function TopBanksDiscovery() {
  const { bankList } = useAppContext();
  const { topBanks = [] } = useSdkContext().commonMisc;
  const translate = useTranslations();
  const findings = useParallelDiscovery(topBanks.flatMap(fipId => bankList[fipId] ?? []));
  const [isErrorDismissed, setIsErrorDismissed] = useState(false);

  useEffect(() => screenEvent(routes.TOP_BANKS_DISCOVERY), []);

  const gotoDiscovery = () => {
    const params = { linkedAccounts: findings?.linkedAccounts };
    Navigation.resetStack(routes.DISCOVERY_SCREEN, { params });
  };
  const hasFoundNothing = findings?.banks.length === 0;
  useOnChange(hasFoundNothing, () => {
    if (hasFoundNothing) gotoDiscovery();
  });

  if (!findings || hasFoundNothing) return <Loading {...searchPage('CASA', translate)} />;
  return (
    <BankChoice subtitle="topDiscoveryDescription" banks={findings.banks} onAddOthers={gotoDiscovery}>
      <UnreachableBanksSheet
        visible={!isErrorDismissed}
        names={findings.failed.map(({ fipName }) => fipName)}
        onProceed={() => setIsErrorDismissed(true)}
        secondaryText={translate('chooseAnotherBank')}
        onSecondary={gotoDiscovery}
      />
    </BankChoice>
  );
}
