import { useOnChange } from '#/core/hooks/useOnChange';
import { checkDataFetchDelay } from '../accounts/rules';
import { screenEvent } from '../events/events';
import { AppBar } from '../kit/bars/AppBar';
import { ListHeader } from '../kit/lists/ListHeader';
import { useLoadedList } from '../kit/lists/useLoadedList';
import { useLateDataToast } from '../kit/notices/useLateDataToast';
import { DematTotal } from '../kit/portfolio/DematTotal';
import { HoldingsList } from '../kit/portfolio/HoldingsList';
import { SafeArea } from '../kit/SafeArea';
import { Navigation } from '../navigation/Navigation';
import { Screens, useScreenParams } from '../navigation/Screens';
import { getHoldings, resetHoldingsData } from '../store/equity';
import { useAppSelector, useTranslations } from '../store/hooks';

/** The shares in one demat account. */
export function Portfolio() {
  const { linkRefNo = '' } = useScreenParams<'sdk_portfolio'>();
  const { holdings: title } = useTranslations();
  const account = useAppSelector(state => state.home.linkReferenceMap[linkRefNo]);
  const holdings = useAppSelector(state => state.equity.holdings);
  const isLate = checkDataFetchDelay([account]);
  useLateDataToast(isLate);

  useOnChange(linkRefNo, () => screenEvent(Screens.PORTFOLIO_ACC_DETAILS));
  const pages = useLoadedList(holdings, {
    request: getHoldings,
    query: { linkRefNumberList: [linkRefNo] },
    late: [isLate],
    reset: resetHoldingsData,
  });

  return (
    <SafeArea>
      <AppBar title={title} bottomBorder={false} />
      <HoldingsList
        {...pages}
        header={<ListHeader card={<DematTotal fipId={account?.fipId} />} title={title} />}
        onPress={stock =>
          Navigation.navigate(Screens.PORTFOLIO_TRANSACTIONS, { params: { stock, type: 'EQUITIES' } })
        }
      />
    </SafeArea>
  );
}
