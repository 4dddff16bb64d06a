import { useEffect, useState } from 'react';
import { Box } from '#/components/packages/Box';
import { useOnChange } from '#/core/hooks/useOnChange';
import { accountOfLinks, activeLinks, checkDataFetchDelay, isDemat } from '../accounts/rules';
import { screenEvent } from '../events/events';
import type { TimeRange } from '../format/months';
import { AppBar } from '../kit/bars/AppBar';
import { TimeRangePicker } from '../kit/filters/TimeRangePicker';
import { ListHeader } from '../kit/lists/ListHeader';
import { useLateDataToast } from '../kit/notices/useLateDataToast';
import { PortfolioCard } from '../kit/portfolio/PortfolioCard';
import { PortfolioList } from '../kit/portfolio/PortfolioList';
import { useLogos } from '../kit/portfolio/useLogos';
import { SafeArea } from '../kit/SafeArea';
import { Screens, useScreenParams } from '../navigation/Screens';
import { getEquityTransactions, resetISINTransactionsData } from '../store/equity';
import { useAppDispatch, useAppSelector, useTranslations } from '../store/hooks';

/** The purchases and sales of one stock. */
export function PortfolioTransactions() {
  const { stock, type = 'EQUITIES', linkRefNoList } = useScreenParams<'sdk_portfolio_transactions'>();
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const linkReferenceMap = useAppSelector(state => state.home.linkReferenceMap);
  const transactions = useAppSelector(state => state.equity.isinTransactions);
  const [range, setRange] = useState<TimeRange>(0);
  const logoOf = useLogos([stock?.isin]);
  const links = linkRefNoList ?? activeLinks(Object.values(linkReferenceMap).filter(isDemat), type);
  useLateDataToast(checkDataFetchDelay(links.map(link => accountOfLinks(linkReferenceMap, [link]))));

  const loadPageAfter = (pageNumber: number) =>
    dispatch(
      getEquityTransactions({
        linkRefNos: links,
        fiType: type,
        timeRangeFilter: range,
        isin: stock?.isin,
        pageNumber,
      }),
    );
  const reload = () => {
    dispatch(resetISINTransactionsData());
    loadPageAfter(-1);
  };
  useOnChange(`${range} ${stock?.isin}`, reload);
  useEffect(
    () => () => {
      screenEvent(Screens.PORTFOLIO_TRANSACTIONS);
      dispatch(resetISINTransactionsData());
    },
    [],
  );

  return (
    <SafeArea>
      <AppBar title={texts.transactions} bottomBorder={false} />
      <PortfolioList
        list={transactions}
        header={
          <ListHeader
            card={
              <PortfolioCard
                {...stock}
                cardType="TRANSACTION_HEADER"
                isinName={stock?.issuerName}
                icon={logoOf(stock?.isin)}
              />
            }
          >
            <Box paddingHorizontal={16}>
              <TimeRangePicker range={range} onChange={setRange} />
            </Box>
          </ListHeader>
        }
        onRefresh={reload}
        onNextPage={() => loadPageAfter(transactions.pageNumber)}
      />
    </SafeArea>
  );
}
