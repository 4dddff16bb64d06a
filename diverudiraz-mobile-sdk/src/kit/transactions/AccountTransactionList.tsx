/*
 * Shows a filtered, paged list of bank transactions with notices about the accounts behind it.
 * Accounts from the store become link options, which the chosen link narrows down; their link
 * numbers and the time range form the query, and the loaded pages go on to TransactionList. The
 * filter belongs to the parent: the chips and the range picker only report a new one through
 * onFilter, and the next render derives the options and the query again.
 */
import { useEffect } from 'react';
import { Box } from '#/components/packages/Box';
import { checkDataFetchDelay, getLinkRefNumberList } from '../../accounts/rules';
import type { LinkRefFilterOption } from '../../accounts/types';
import { screenEvent } from '../../events/events';
import { formatDate } from '../../format/dates';
import type { TimeRange } from '../../format/months';
import { Navigation } from '../../navigation/Navigation';
import { Screens } from '../../navigation/Screens';
import { useLinkAccount } from '../../session/useLinkAccount';
import { AssetTypes, CONSENT_STATUS } from '../../settings/constants';
import { TestID } from '../../settings/testIds';
import {
  getMultiTxnData,
  resetAccountsData,
  setShowBankInformativeModal,
  updateBankAccountVisited,
} from '../../store/account';
import { useAppDispatch, useAppSelector, useTranslations } from '../../store/hooks';
import { ConsentStatusBanner } from '../accounts/ConsentStatusBanner';
import { SpendAnalyserCard } from '../banners/SpendAnalyserCard';
import { AccountChips } from '../filters/AccountChips';
import { TimeRangePicker } from '../filters/TimeRangePicker';
import { getIcons } from '../icons';
import { ListHeader } from '../lists/ListHeader';
import { useLoadedList } from '../lists/useLoadedList';
import { DelayBanner, DelaySheet } from '../notices/DelayNotices';
import { AmountCard } from './AmountCard';
import { NoAccess } from './NoTransactions';
import { TransactionList } from './TransactionList';

export interface TransactionsFilter {
  /** The link of the chosen account. Left out: all accounts. */
  chosenLink?: string;
  range: TimeRange;
}

interface AccountTransactionListProps {
  /** The account to show. Left out: all accounts of a kind. */
  linkRefNo?: string;
  /** SAVINGS or CURRENT */
  subType?: string;
  filter: TransactionsFilter;
  onFilter: (filter: TransactionsFilter) => void;
}

/** The transactions of one bank account, or of all accounts of a kind. */
export function AccountTransactionList({
  linkRefNo,
  subType,
  filter,
  onFilter,
}: AccountTransactionListProps) {
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { linkReferenceMap, bankMetaData } = useAppSelector(state => state.home);
  const { transactions, header, showBankInformativeModal, bankAccountVisited } = useAppSelector(
    state => state.account,
  );
  const linkAccount = useLinkAccount();
  const { Warning, RightArrow } = getIcons();
  const { chosenLink, range } = filter;

  // A given linkRefNo wins over subType. If it isn't in the map, the filter turns [undefined] into
  // an empty list, so the code below can rely on real accounts.
  const accounts = linkRefNo
    ? [linkReferenceMap[linkRefNo]].filter(one => one !== undefined)
    : Object.values(linkReferenceMap).filter(({ type }) => type === subType);
  // SAVINGS also returns current accounts: only ETF selects anything but the accounts' own links.
  const options = getLinkRefNumberList(accounts, [AssetTypes.SAVINGS], bankMetaData).SAVINGS;
  const chosen = options.find(option => option.linkRefNo === chosenLink);
  // A chosen link that isn't among the options falls back to all of them: with options A and B, a
  // chosenLink of C queries both A and B.
  const shown = chosen ? [chosen] : options;
  // Used only for the banner about a revoked consent. The screen's own account comes before the
  // chosen one.
  const account = linkReferenceMap[linkRefNo ?? chosenLink ?? ''];
  // Looks at all accounts of the screen, so choosing a chip doesn't change whether the delay sheet
  // is due.
  const isLate = checkDataFetchDelay(accounts);

  // The link numbers and the delay flags both come from shown, in the same order, so each flag in
  // late stands at the index of its link.
  const pages = useLoadedList(transactions, {
    request: getMultiTxnData,
    query: { linkRefNos: shown.map(option => option.linkRefNo), bankCode: 'ALL', timeRangeFilter: range },
    late: shown.map(({ dataDelayed }) => dataDelayed),
    reset: resetAccountsData,
  });
  // The event is sent from the effect's cleanup, so when the list goes away and not when it
  // appears. The empty dependency list keeps re-renders from sending it.
  useEffect(() => () => screenEvent(Screens.TRANSACTIONS), []);

  // Without an option, chosenLink becomes undefined, which stands for all accounts. The range is
  // passed along because onFilter takes a whole filter; leaving it out would lose the chosen
  // period. Only a delayed account is also reported as visited.
  const choose = (option?: LinkRefFilterOption) => {
    onFilter({ range, chosenLink: option?.linkRefNo });
    if (option?.dataDelayed) dispatch(updateBankAccountVisited(option.linkRefNo));
  };

  // The chips are left out when the screen is for a single account. The totals wait until there
  // are rows, and each is compared with undefined, so a total of 0 still gets its card.
  const listHeader = (
    <ListHeader
      card={
        <SpendAnalyserCard
          testId={TestID.spendAnalyserCardPress}
          onPress={() => Navigation.navigate(Screens.SPEND_ANALYSER_TABS)}
        />
      }
    >
      {!linkRefNo && (
        <AccountChips
          allLabel={texts.allBanks}
          accounts={options}
          chosen={chosen}
          onChoose={choose}
          visited={bankAccountVisited}
        />
      )}
      <DelayBanner options={shown} />
      <Box paddingHorizontal={16}>
        <TimeRangePicker range={range} onChange={next => onFilter({ chosenLink, range: next })} />
      </Box>
      {account?.status === CONSENT_STATUS.REVOKED && (
        <ConsentStatusBanner
          mainIcon={Warning}
          statusText={
            account.revokedDate
              ? `${texts.consentRevokedOn} ${formatDate(account.revokedDate)}`
              : texts.consentRevoked
          }
          statusDesc={texts.consentRevokedDesc}
          linkText={texts.relinkNow}
          linkIcon={RightArrow}
          onPress={() => linkAccount()}
          style={{ marginHorizontal: 16 }}
        />
      )}
      {header && transactions.rows.length > 0 && (
        <Box flexDirection="row" flexWrap="wrap" gap={12} paddingHorizontal={16}>
          {header.credit !== undefined && (
            <AmountCard
              title={texts.incoming}
              value={header.credit}
              color="SUCCESS.50"
              textColor="SUCCESS.500"
            />
          )}
          {header.debit !== undefined && (
            <AmountCard
              title={texts.outgoing}
              value={header.debit}
              color="DESTRUCTIVE.50"
              textColor="DESTRUCTIVE.500"
            />
          )}
        </Box>
      )}
    </ListHeader>
  );

  // NoAccess is passed only if there are accounts but none of them gave an option. Without
  // accounts, empty stays undefined and TransactionList decides what to show.
  return (
    <>
      <TransactionList
        {...pages}
        header={listHeader}
        linkReferenceMap={linkReferenceMap}
        bankMetaData={bankMetaData}
        empty={accounts.length && !shown.length ? <NoAccess accounts={accounts} /> : undefined}
      />
      <DelaySheet
        visible={isLate && showBankInformativeModal}
        onUnderstood={() => dispatch(setShowBankInformativeModal(false))}
      />
    </>
  );
}
