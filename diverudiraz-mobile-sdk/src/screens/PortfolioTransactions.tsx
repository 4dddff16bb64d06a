import { useEffect, useState } from 'react';
import { Box } from '#/components/packages/Box';
import { accountOfLinks, activeLinks, checkDataFetchDelay, isDemat } from '../accounts/rules';
import { screenEvent } from '../events/events';
import type { TimeRange } from '../format/months';
import { AppBar } from '../kit/bars/AppBar';
import { TimeRangePicker } from '../kit/filters/TimeRangePicker';
import { ListHeader } from '../kit/lists/ListHeader';
import { useLoadedList } from '../kit/lists/useLoadedList';
import { useLateDataToast } from '../kit/notices/useLateDataToast';
import { PortfolioCard } from '../kit/portfolio/PortfolioCard';
import { PortfolioList } from '../kit/portfolio/PortfolioList';
import { useLogos } from '../kit/portfolio/useLogos';
import { SafeArea } from '../kit/SafeArea';
import { Screens, useScreenParams } from '../navigation/Screens';
import { getEquityTransactions, resetISINTransactionsData } from '../store/equity';
import { useAppSelector, useTranslations } from '../store/hooks';

/** The purchases and sales of one stock. */
export function PortfolioTransactions() {
  const { stock, type = 'EQUITIES', linkRefNoList } = useScreenParams<'sdk_portfolio_transactions'>();
  const texts = useTranslations();
  const linkReferenceMap = useAppSelector(state => state.home.linkReferenceMap);
  const transactions = useAppSelector(state => state.equity.isinTransactions);
  const [range, setRange] = useState<TimeRange>(0);
  const logoOf = useLogos([stock?.isin]);
  const links = linkRefNoList ?? activeLinks(Object.values(linkReferenceMap).filter(isDemat), type);
  const late = links.map(link => checkDataFetchDelay([accountOfLinks(linkReferenceMap, [link])]));
  useLateDataToast(late.includes(true));

  const pages = useLoadedList(transactions, {
    request: getEquityTransactions,
    query: { linkRefNos: links, fiType: type, timeRangeFilter: range, isin: stock?.isin },
    late,
    reset: resetISINTransactionsData,
  });
  useEffect(() => () => screenEvent(Screens.PORTFOLIO_TRANSACTIONS), []);

  return (
    <SafeArea>
      <AppBar title={texts.transactions} bottomBorder={false} />
      <PortfolioList
        {...pages}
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
      />
    </SafeArea>
  );
}
