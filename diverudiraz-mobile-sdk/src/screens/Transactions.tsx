import { useState } from 'react';
import { AppBar } from '../kit/bars/AppBar';
import { SafeArea } from '../kit/SafeArea';
import { AccountTransactionList, type TransactionsFilter } from '../kit/transactions/AccountTransactionList';
import { useScreenParams } from '../navigation/Screens';
import { useTranslations } from '../store/hooks';

/** The transactions of one bank account, or of all of a kind. */
export function Transactions() {
  const { linkRefNo, subType } = useScreenParams<'sdk_transactions'>();
  const { transactions, combinedTransactions } = useTranslations();
  // The list can't keep this itself: it is unmounted while the phone is offline.
  const [filter, setFilter] = useState<TransactionsFilter>({ range: 0 });
  return (
    <SafeArea>
      <AppBar bottomBorder={false} title={linkRefNo ? transactions : combinedTransactions} />
      <AccountTransactionList linkRefNo={linkRefNo} subType={subType} filter={filter} onFilter={setFilter} />
    </SafeArea>
  );
}
