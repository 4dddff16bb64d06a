import { useEffect, useState } from 'react';
import { useOnChange } from '#/core/hooks/useOnChange';
import { type DematChoice, dematFilter } from '../accounts/dematChoice';
import type { LinkedAccount } from '../accounts/types';
import { screenEvent } from '../events/events';
import { getTransactionTimeRange, type TimeRange } from '../format/months';
import { DematListHeader } from '../kit/portfolio/DematListHeader';
import { PortfolioList } from '../kit/portfolio/PortfolioList';
import { Screens } from '../navigation/Screens';
import {
  getEquityTransactions,
  resetTransactionsData,
  updateTransactionsAccountVisited,
} from '../store/equity';
import { useAppDispatch, useAppSelector, useTranslations } from '../store/hooks';
import { loadedEmptyList } from '../store/pagedList';

/** The purchases and sales in demat accounts. */
export function AllTransactions({ accounts }: { accounts: LinkedAccount[] }) {
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { transactions, transactionsAccountVisited } = useAppSelector(state => state.equity);
  const banks = useAppSelector(state => state.home.bankMetaData);
  const [choice, setChoice] = useState<DematChoice>({});
  const [range, setRange] = useState<TimeRange>(0);
  const filter = dematFilter(accounts, choice, banks);
  const { kind, links } = filter;

  const loadPageAfter = (pageNumber: number) => {
    const query = { linkRefNos: links, fiType: kind, timeRangeFilter: range };
    if (links.length) dispatch(getEquityTransactions({ ...query, pageNumber }));
  };
  const reload = () => {
    dispatch(resetTransactionsData());
    loadPageAfter(-1);
  };
  useOnChange(`${kind} ${links} ${range}`, reload);
  useEffect(
    () => () => {
      screenEvent(Screens.HOLDINGS_N_TRANSACTIONS);
      dispatch(resetTransactionsData());
    },
    [],
  );

  return (
    <PortfolioList
      list={links.length ? transactions : loadedEmptyList()}
      header={
        <DematListHeader
          title={texts.transactions}
          filter={filter}
          onChange={next => {
            setChoice(next);
            // `linkRefNo` is only absent when a kind was chosen. That also resets the period.
            if (!('linkRefNo' in next)) setRange(0);
          }}
          secondFilter={{
            title: texts.selectDuration,
            options: getTransactionTimeRange().map(({ key, extraText }) => ({ key: texts[key], extraText })),
            index: range,
            onSelect: index => setRange(index as TimeRange),
          }}
          visited={transactionsAccountVisited}
          onVisit={link => dispatch(updateTransactionsAccountVisited(link))}
          lateMessage={texts.transactionsFetchErrorMessage}
        />
      }
      onRefresh={reload}
      onNextPage={() => loadPageAfter(transactions.pageNumber)}
    />
  );
}
