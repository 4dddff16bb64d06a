import { useOnChange } from '#/core/hooks/useOnChange';
import { checkDataFetchDelay } from '../accounts/rules';
import { screenEvent } from '../events/events';
import { AppBar } from '../kit/bars/AppBar';
import { ListHeader } from '../kit/lists/ListHeader';
import { useLateDataToast } from '../kit/notices/useLateDataToast';
import { DematTotal } from '../kit/portfolio/DematTotal';
import { HoldingsList } from '../kit/portfolio/HoldingsList';
import { SafeArea } from '../kit/SafeArea';
import { Navigation } from '../navigation/Navigation';
import { Screens, useScreenParams } from '../navigation/Screens';
import { getHoldings, resetHoldingsData } from '../store/equity';
import { useAppDispatch, useAppSelector, useTranslations } from '../store/hooks';

/** The shares in one demat account. */
export function Portfolio() {
  const { linkRefNo = '' } = useScreenParams<'sdk_portfolio'>();
  const dispatch = useAppDispatch();
  const { holdings: title } = useTranslations();
  const account = useAppSelector(state => state.home.linkReferenceMap[linkRefNo]);
  const holdings = useAppSelector(state => state.equity.holdings);
  useLateDataToast(checkDataFetchDelay([account]));

  const loadPageAfter = (pageNumber: number) =>
    dispatch(getHoldings({ linkRefNumberList: [linkRefNo], pageNumber }));
  const reload = () => {
    dispatch(resetHoldingsData());
    loadPageAfter(-1);
  };
  useOnChange(linkRefNo, () => {
    screenEvent(Screens.PORTFOLIO_ACC_DETAILS);
    reload();
    return () => void dispatch(resetHoldingsData());
  });

  return (
    <SafeArea>
      <AppBar title={title} bottomBorder={false} />
      <HoldingsList
        list={holdings}
        header={<ListHeader card={<DematTotal fipId={account?.fipId} />} title={title} />}
        onRefresh={reload}
        onNextPage={() => loadPageAfter(holdings.pageNumber)}
        onPress={stock =>
          Navigation.navigate(Screens.PORTFOLIO_TRANSACTIONS, { params: { stock, type: 'EQUITIES' } })
        }
      />
    </SafeArea>
  );
}
