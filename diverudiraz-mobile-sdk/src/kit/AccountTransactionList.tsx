import { useEffect, useState } from 'react';
import { Box } from '#/components/packages/Box';
import { checkDataFetchDelay, getLinkRefNumberList } from '../accounts/rules';
import type { LinkRefFilterOption } from '../accounts/types';
import { screenEvent } from '../events/events';
import { formatDate } from '../format/dates';
import type { TimeRange } from '../format/months';
import { Navigation } from '../navigation/Navigation';
import { Screens } from '../navigation/Screens';
import { useLinkAccount } from '../session/useLinkAccount';
import { AssetTypes, CONSENT_STATUS } from '../settings/constants';
import { TestID } from '../settings/testIds';
import {
  getMultiTxnData,
  resetAccountsData,
  setShowBankInformativeModal,
  updateBankAccountVisited,
} from '../store/account';
import { useAppDispatch, useAppSelector, useTranslations } from '../store/hooks';
import { AmountCard } from './AmountCard';
import { ConsentStatusBanner } from './ConsentStatusBanner';
import { DelayBanner, DelaySheet } from './DelayNotices';
import { GradientBarContainer } from './GradientBarContainer';
import { HorizontalChipsFilter } from './HorizontalChipsFilter';
import { getIcons } from './icons';
import { SpendAnalyserCard } from './SpendAnalyserCard';
import { TimeRangePicker } from './TimeRangePicker';
import { TransactionList } from './TransactionList';

interface AccountTransactionListProps {
  /** The one account that is shown; left out: all of a kind. */
  linkRefNo?: string;
  /** SAVINGS or CURRENT */
  subType?: string;
}

/** What came to and left one bank account, or all of a kind. */
export function AccountTransactionList({ linkRefNo, subType }: AccountTransactionListProps) {
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { linkReferenceMap, bankMetaData } = useAppSelector(state => state.home);
  const { transactions, header, showBankInformativeModal, bankAccountVisited } = useAppSelector(
    state => state.account,
  );
  const linkAccount = useLinkAccount();
  const { Warning, RightArrow } = getIcons();
  const [chosen, setChosen] = useState(0);
  const [range, setRange] = useState<TimeRange>(0);

  const accounts = linkRefNo
    ? [linkReferenceMap[linkRefNo]].filter(one => one !== undefined)
    : Object.values(linkReferenceMap).filter(({ type }) => type === subType);
  const options = getLinkRefNumberList(accounts, [AssetTypes.SAVINGS]).SAVINGS;
  const all: LinkRefFilterOption = {
    key: texts.allBanks,
    shortKey: texts.allBanks,
    linkRefNo: '',
    noIcon: true,
  };
  const chips = [all, ...options];
  const shown = chosen ? [chips[chosen]] : options;
  const links = shown.map(option => option.linkRefNo);
  const account = linkReferenceMap[linkRefNo ?? chips[chosen].linkRefNo];
  const isLate = checkDataFetchDelay(accounts);

  const ask = (pageNumber: number) => {
    const query = { linkRefNos: links, bankCode: 'ALL', timeRangeFilter: range };
    if (links.length) dispatch(getMultiTxnData({ ...query, pageNumber }));
  };
  const begin = () => {
    dispatch(resetAccountsData());
    ask(-1);
  };
  useEffect(begin, [chosen, range]);
  useEffect(
    () => () => {
      screenEvent(Screens.TRANSACTIONS);
      dispatch(resetAccountsData());
    },
    [],
  );

  const choose = (index: number) => {
    setChosen(index);
    if (chips[index].dataDelayed) dispatch(updateBankAccountVisited(chips[index].linkRefNo));
  };

  const top = (
    <Box backgroundColor="NEUTRAL.900">
      <SpendAnalyserCard
        testId={TestID.spendAnalyserCardPress}
        onPress={() => Navigation.navigate(Screens.SPEND_ANALYSER_TABS)}
        style={{ marginHorizontal: 16, marginTop: 8, marginBottom: 20 }}
      />
      <GradientBarContainer>
        <Box gap={16} paddingTop={24} paddingBottom={8}>
          {!linkRefNo && (
            <HorizontalChipsFilter
              filterOptions={chips}
              labelOf={({ shortKey }) => shortKey}
              selectedOption={chosen}
              onPress={choose}
              getShowBadge={option =>
                Boolean(option.dataDelayed) && !bankAccountVisited.includes(option.linkRefNo)
              }
            />
          )}
          {!transactions.status.loading && shown.some(({ dataDelayed }) => dataDelayed) && (
            <DelayBanner options={shown} />
          )}
          <Box paddingHorizontal={16}>
            <TimeRangePicker range={range} onChange={setRange} />
          </Box>
          {account?.status === CONSENT_STATUS.REVOKED && (
            <ConsentStatusBanner
              mainIcon={Warning}
              statusText={`${texts.consentRevokedOn} ${formatDate(account.revokedDate)}`}
              statusDesc={texts.consentRevokedDesc}
              linkText={texts.relinkNow}
              linkIcon={RightArrow}
              onPress={() => linkAccount()}
              style={{ marginHorizontal: 16 }}
            />
          )}
          {transactions.rows.length > 0 && (
            <Box flexDirection="row" gap={12} paddingHorizontal={16}>
              <AmountCard
                title={texts.incoming}
                value={header?.credit}
                color="SUCCESS.50"
                textColor="SUCCESS.500"
              />
              <AmountCard
                title={texts.outgoing}
                value={header?.debit}
                color="DESTRUCTIVE.50"
                textColor="DESTRUCTIVE.500"
              />
            </Box>
          )}
        </Box>
      </GradientBarContainer>
    </Box>
  );

  return (
    <>
      <TransactionList
        list={links.length ? transactions : { ...transactions, pageNumber: 0, hasNext: false }}
        header={top}
        linkReferenceMap={linkReferenceMap}
        bankMetaData={bankMetaData}
        onRefresh={begin}
        onNextPage={() => ask(transactions.pageNumber)}
      />
      <DelaySheet
        visible={isLate && showBankInformativeModal}
        onUnderstood={() => dispatch(setShowBankInformativeModal(false))}
      />
    </>
  );
}
