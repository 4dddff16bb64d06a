import { useEffect } from 'react';
import { type DematChoice, dematFilter } from '../accounts/dematChoice';
import type { LinkedAccount } from '../accounts/types';
import { screenEvent } from '../events/events';
import { getTransactionTimeRange, type TimeRange } from '../format/months';
import { useLoadedList } from '../kit/lists/useLoadedList';
import { DematListHeader } from '../kit/portfolio/DematListHeader';
import { PortfolioList } from '../kit/portfolio/PortfolioList';
import { Screens } from '../navigation/Screens';
import {
  getEquityTransactions,
  resetTransactionsData,
  updateTransactionsAccountVisited,
} from '../store/equity';
import { useAppDispatch, useAppSelector, useTranslations } from '../store/hooks';

interface AllTransactionsProps {
  accounts: LinkedAccount[];
  choice: DematChoice;
  onChoose: (choice: DematChoice) => void;
}

/** The purchases and sales in demat accounts. */
export function AllTransactions({ accounts, choice, onChoose }: AllTransactionsProps) {
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { transactions, transactionsAccountVisited } = useAppSelector(state => state.equity);
  const banks = useAppSelector(state => state.home.bankMetaData);
  const { range = 0 } = choice;
  const filter = dematFilter(accounts, choice, banks);
  const { kind, links, shown } = filter;

  const pages = useLoadedList(transactions, {
    request: getEquityTransactions,
    query: { linkRefNos: links, fiType: kind, timeRangeFilter: range },
    late: shown.map(({ dataDelayed }) => dataDelayed),
    reset: resetTransactionsData,
  });
  useEffect(() => () => screenEvent(Screens.HOLDINGS_N_TRANSACTIONS), []);

  return (
    <PortfolioList
      {...pages}
      header={
        <DematListHeader
          title={texts.transactions}
          filter={filter}
          // `linkRefNo` is only absent when a kind was chosen. That also resets the period.
          onChange={next => onChoose('linkRefNo' in next ? { ...next, range } : next)}
          secondFilter={{
            title: texts.selectDuration,
            options: getTransactionTimeRange().map(({ key, extraText }) => ({ key: texts[key], extraText })),
            index: range,
            onSelect: index => onChoose({ ...choice, range: index as TimeRange }),
          }}
          visited={transactionsAccountVisited}
          onVisit={link => dispatch(updateTransactionsAccountVisited(link))}
          lateMessage={texts.transactionsFetchErrorMessage}
        />
      }
    />
  );
}
