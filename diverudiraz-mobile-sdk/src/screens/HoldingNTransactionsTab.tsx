import { isDemat } from '../accounts/rules';
import { DematTabs } from '../kit/portfolio/DematTabs';
import { useAppSelector, useTranslations } from '../store/hooks';
import { AllHoldings } from './AllHoldings';
import { AllTransactions } from './AllTransactions';

/** The holdings and transactions of all demat accounts. */
export function HoldingNTransactionsTab() {
  const { holdingsNTransactions, holdings, transactions } = useTranslations();
  const linkReferenceMap = useAppSelector(state => state.home.linkReferenceMap);
  const accounts = Object.values(linkReferenceMap).filter(isDemat);
  return (
    <DematTabs
      title={holdingsNTransactions}
      accounts={accounts}
      tabs={[
        { key: 'holdings', title: holdings, scene: <AllHoldings accounts={accounts} /> },
        { key: 'transactions', title: transactions, scene: <AllTransactions accounts={accounts} /> },
      ]}
    />
  );
}
