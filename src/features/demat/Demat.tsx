import { useTranslation } from 'react-i18next';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { useOnNavigationFocus } from '#/core/navigation/navigation';
import { DematAccountPage } from './account/DematAccountPage';
import { DematMultipleAccountsList } from './accounts/DematMultipleAccountsList';
import { DematHeader } from './DematHeader';
import { NoDematAccount } from './NoDematAccount';
import { useDematStatement } from './useDematStatement';

/** The customer's demat accounts: a list, the single one, or how to open one. */
export function Demat() {
  const { t } = useTranslation();
  const { statement, load } = useDematStatement();
  useOnNavigationFocus(() => {
    load.refetch({ cancelRefetch: false });
  });
  if (!statement) {
    return (
      <ScreenFrame isList header={<DematHeader title={t('dashboard_holding.Stocks_and_Bonds')} />}>
        <QueryGate queries={[load]} />
      </ScreenFrame>
    );
  }
  const { data } = statement;
  if (data.demats.length === 0) return <NoDematAccount />;
  if (data.demats.length === 1) return <DematAccountPage account={data.demats[0]} />;
  return <DematMultipleAccountsList data={data} />;
}
