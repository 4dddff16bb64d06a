import { useSdkTheme } from '#/components/packages/theme';
import { useOnChange } from '#/core/hooks/useOnChange';
import { type DematChoice, dematFilter } from '../accounts/dematChoice';
import type { LinkedAccount } from '../accounts/types';
import { screenEvent } from '../events/events';
import { getIcons } from '../kit/icons';
import { useLoadedList } from '../kit/lists/useLoadedList';
import { Toast } from '../kit/notices/Toast';
import { DematListHeader } from '../kit/portfolio/DematListHeader';
import { DematTotal } from '../kit/portfolio/DematTotal';
import { HoldingsList } from '../kit/portfolio/HoldingsList';
import { Navigation } from '../navigation/Navigation';
import { Screens } from '../navigation/Screens';
import {
  getHoldings,
  resetHoldingsData,
  resetSectorData,
  updateHoldingsAccountVisited,
} from '../store/equity';
import { useAppDispatch, useAppSelector, useTranslations } from '../store/hooks';

interface AllHoldingsProps {
  /** Demat accounts. */
  accounts: LinkedAccount[];
  choice: DematChoice;
  onChoose: (choice: DematChoice) => void;
  /** Whether the screen is about a single account. */
  isSingleAccount?: boolean;
}

/** The holdings in demat accounts. */
export function AllHoldings({ accounts, choice, onChoose, isSingleAccount = false }: AllHoldingsProps) {
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { holdings, sectorData, holdingsAccountVisited } = useAppSelector(state => state.equity);
  const banks = useAppSelector(state => state.home.bankMetaData);
  const filter = dematFilter(accounts, choice, banks);
  const { kind = 'EQUITIES', links, shown } = filter;
  const sector = choice.sector?.value;
  // After a moment without a connection, the other sectors are unknown until the list has loaded.
  const knownSectors = sectorData.length || !choice.sector ? sectorData : [choice.sector];
  const sectors = [{ key: texts.allSectors, value: undefined }, ...knownSectors];

  // Only when the list reloads, which brings the new sectors. Choosing the only account doesn't reload it.
  useOnChange(`${kind} ${[...links].sort().join()}`, () => () => void dispatch(resetSectorData()));
  useOnChange(`${kind} ${choice.linkRefNo} ${sector}`, () => screenEvent(Screens.HOLDINGS_N_TRANSACTIONS));
  const pages = useLoadedList(holdings, {
    request: getHoldings,
    query: {
      linkRefNumberList: links,
      fiType: kind,
      sector,
      fetchHolderDetails: isSingleAccount,
      combinedHolding: !isSingleAccount || links.length > 1,
    },
    late: shown.map(({ dataDelayed }) => dataDelayed),
    reset: resetHoldingsData,
  });

  const listHeader = (
    <DematListHeader
      title={texts.holdings}
      filter={filter}
      onChange={onChoose}
      secondFilter={{
        title: texts.selectSector,
        // Funds have no sectors.
        options: kind === 'EQUITIES' ? sectors : [],
        index: sectors.findIndex(({ value }) => value === sector),
        onSelect: index => onChoose({ ...choice, sector: knownSectors[index - 1] }),
      }}
      accountCard={isSingleAccount ? <DematTotal fipId={accounts[0]?.fipId} /> : undefined}
      visited={holdingsAccountVisited}
      onVisit={link => dispatch(updateHoldingsAccountVisited(link))}
      lateMessage={texts.holdingsFetchErrorMessage}
    >
      <IndicativeNote />
    </DematListHeader>
  );

  return (
    <HoldingsList
      {...pages}
      header={listHeader}
      onPress={stock =>
        Navigation.navigate(Screens.PORTFOLIO_TRANSACTIONS, {
          params: { stock, type: kind, linkRefNoList: links },
        })
      }
    />
  );
}

/** Says that the amounts are yesterday's. */
function IndicativeNote() {
  const { holdingsBanner } = useTranslations();
  const { theme } = useSdkTheme();
  const { info: InfoIcon } = getIcons();
  return (
    <Toast
      primaryColor={`${theme.colors.PRIMARY[100] as `#${string}`}80`}
      secondaryColor="PRIMARY.500"
      primaryIcon={<InfoIcon />}
      message={holdingsBanner}
      textStyle={theme.fonts.semibold}
      style={{ marginHorizontal: 16, marginBottom: 8 }}
    />
  );
}
