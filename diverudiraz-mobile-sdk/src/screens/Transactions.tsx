import { AppBar } from '../kit/bars/AppBar';
import { SafeArea } from '../kit/SafeArea';
import { AccountTransactionList } from '../kit/transactions/AccountTransactionList';
import { useScreenParams } from '../navigation/Screens';
import { useTranslations } from '../store/hooks';

/** The transactions of one bank account, or of all of a kind. */
export function Transactions() {
  const { linkRefNo, subType } = useScreenParams<'sdk_transactions'>();
  const { transactions, combinedTransactions } = useTranslations();
  return (
    <SafeArea>
      <AppBar bottomBorder={false} title={linkRefNo ? transactions : combinedTransactions} />
      <AccountTransactionList linkRefNo={linkRefNo} subType={subType} />
    </SafeArea>
  );
}
