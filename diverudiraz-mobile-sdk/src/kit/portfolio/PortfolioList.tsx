import type { ReactElement } from 'react';
import type { TransactionSection } from '../../format/sections';
import type { EquityTransaction } from '../../store/equity';
import { SectionedList } from '../lists/SectionedList';
import type { Pages } from '../lists/usePagination';
import { NoTransactions } from '../transactions/NoTransactions';
import { PortfolioCard } from './PortfolioCard';
import { useLogos } from './useLogos';

interface PortfolioListProps extends Pages<TransactionSection<EquityTransaction>> {
  header?: ReactElement;
}

/** What was bought and sold, by day. */
export function PortfolioList(props: PortfolioListProps) {
  const logoOf = useLogos(props.list.rows.flatMap(({ data }) => data.map(({ isin }) => isin)));
  return (
    <SectionedList
      {...props}
      extraData={logoOf}
      empty={<NoTransactions />}
      renderRow={({ txnId, isin, isinDescription, units, type }: EquityTransaction) => (
        <PortfolioCard
          cardType="TRANSACTION"
          icon={logoOf(isin)}
          txnId={txnId}
          isinName={isinDescription}
          units={units}
          type={type}
        />
      )}
    />
  );
}
