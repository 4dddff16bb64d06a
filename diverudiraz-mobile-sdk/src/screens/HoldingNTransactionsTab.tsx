import { useState } from 'react';
import type { DematChoice } from '../accounts/dematChoice';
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
  // The lists can't keep these themselves: they are unmounted while the phone is offline.
  const [holdingsChoice, setHoldingsChoice] = useState<DematChoice>({});
  const [transactionsChoice, setTransactionsChoice] = useState<DematChoice>({});
  return (
    <DematTabs
      title={holdingsNTransactions}
      accounts={accounts}
      tabs={[
        {
          key: 'holdings',
          title: holdings,
          scene: <AllHoldings accounts={accounts} choice={holdingsChoice} onChoose={setHoldingsChoice} />,
        },
        {
          key: 'transactions',
          title: transactions,
          scene: (
            <AllTransactions
              accounts={accounts}
              choice={transactionsChoice}
              onChoose={setTransactionsChoice}
            />
          ),
        },
      ]}
    />
  );
}
