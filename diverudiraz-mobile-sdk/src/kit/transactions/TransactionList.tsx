import type { ReactElement } from 'react';
import type { AccountOfLink, Banks } from '../../accounts/types';
import type { BankTransaction, TransactionSection } from '../../format/sections';
import { capitalize } from '../../format/texts';
import { Screens } from '../../navigation/Screens';
import type { PagedList } from '../../store/pagedList';
import { SectionedList } from '../lists/SectionedList';
import { NoTransactions } from './NoTransactions';
import { TransactionCard } from './TransactionCard';

interface TransactionListProps {
  list: PagedList<TransactionSection>;
  header?: ReactElement;
  linkReferenceMap?: Record<string, AccountOfLink>;
  bankMetaData?: Banks;
  onRefresh: () => void;
  onNextPage: () => void;
  /** Replaces the message that there are no transactions. */
  empty?: ReactElement;
  testId?: string;
}

/** Bank transactions by day, each with its account. */
export const TransactionList = ({
  linkReferenceMap = {},
  bankMetaData = {},
  empty,
  ...list
}: TransactionListProps) => (
  <SectionedList
    {...list}
    extraData={bankMetaData}
    empty={empty ?? <NoTransactions />}
    renderRow={(row: BankTransaction, index) => {
      const account = linkReferenceMap[row.linkRefNo ?? ''];
      const { amount = 0, type, narration } = row;
      return (
        <TransactionCard
          testID={`${Screens.TRANSACTIONS}_${index}`}
          icon={bankMetaData[account?.fipId]?.images?.icon_square}
          accountNumber={account && `${capitalize(account.type)} ${account.maskedAccountNo ?? ''}`}
          description={narration}
          amount={type === 'DEBIT' ? -Math.abs(amount) : amount}
        />
      );
    }}
  />
);
