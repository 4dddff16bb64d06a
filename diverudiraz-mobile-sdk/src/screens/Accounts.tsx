import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { toggled } from '#/core/toggled';
import { SectionList } from '#/platform/lists';
import { cardState, linkOf, outdatedLinks } from '../accounts/cardState';
import { getInvestmentText } from '../accounts/offer';
import {
  activeLinks,
  checkActiveAccountExist,
  depositoryIcon,
  getSectionListData,
  isActive,
} from '../accounts/rules';
import type { LinkedAccount } from '../accounts/types';
import { AccountListCard } from '../kit/accounts/AccountListCard';
import { ConsentButtons } from '../kit/accounts/ConsentButtons';
import { NetworthCard } from '../kit/assetClasses/NetworthCard';
import { AppBar } from '../kit/bars/AppBar';
import { getIcons } from '../kit/icons';
import { GradientBar } from '../kit/lists/GradientBar';
import { SafeArea } from '../kit/SafeArea';
import { CombinedTransactionsCard } from '../kit/transactions/CombinedTransactionsCard';
import { Navigation } from '../navigation/Navigation';
import { Screens, useScreenParams } from '../navigation/Screens';
import { useSdkContext } from '../SdkContext';
import { openExternalUrl } from '../session/openExternalUrl';
import { tellNoAccess } from '../session/tellNoAccess';
import { useLinkAccount } from '../session/useLinkAccount';
import { getEnvConfig } from '../settings/config';
import { AssetTypes, CONSENT_STATUS, Depository, SubAssetTitles } from '../settings/constants';
import { TestID } from '../settings/testIds';
import { manualRefresh, setManualRefreshInLinkReferenceMap } from '../store/home';
import { useAppDispatch, useAppSelector, useTranslations } from '../store/hooks';

/** How many accounts per depository show at first, if there are several depositories. */
const COLLAPSED_COUNT = 2;

/** The customer's accounts of one kind. */
export function Accounts() {
  const { type = 'DEPOSIT', subType = '' } = useScreenParams<'sdk_accounts'>();
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { theme } = useSdkTheme();
  const linkAccount = useLinkAccount();
  const { dashboardData, linkReferenceMap, bankMetaData } = useAppSelector(state => state.home);
  const [expanded, setExpanded] = useState<string[]>([]);
  const assetClass = dashboardData.allAsset?.[type];
  const summary = assetClass?.accountSubType.find(one => one.type === subType);
  const isDemat = type === 'INVESTMENT';
  const accounts = summary?.accountDetail ?? [];
  const sections = getSectionListData(accounts);
  const isShortened = isDemat && sections.length > 1;

  const gotoTransactions = (account: LinkedAccount) => {
    const { status } = account;
    const params = {
      type,
      subType,
      status,
      // A bank account that isn't active opens the transactions of all accounts of its kind.
      linkRefNo: isDemat || isActive(account) ? linkOf(account) : undefined,
      etfLinkRefNo: activeLinks([account], AssetTypes.ETF),
    };
    Navigation.navigate(isDemat ? Screens.PORTFOLIO_TABS : Screens.TRANSACTIONS, { params });
  };

  const gotoCombinedTransactions = () => {
    if (!checkActiveAccountExist(assetClass?.accountSubType, type)) tellNoAccess(assetClass?.accountSubType);
    else if (isDemat) Navigation.navigate(Screens.HOLDINGS_N_TRANSACTIONS);
    else Navigation.navigate(Screens.TRANSACTIONS, { params: { type, subType, etfLinkRefNo: [] } });
  };

  const refresh = (account: LinkedAccount) => {
    const linkRefNumber = linkOf(account);
    if (!linkRefNumber) return;
    dispatch(setManualRefreshInLinkReferenceMap({ linkRefNumber }));
    dispatch(manualRefresh({ linkRefNumber, linkRefNumbers: outdatedLinks(account) }));
  };

  const renderCard = (account: LinkedAccount, index: number) => {
    const { status, ...fetched } = cardState(account);
    const bank = bankMetaData[account.fipId];
    const color = theme.dark ? bank?.dark_primary_color : bank?.light_primary_color;
    const link = linkOf(account);
    return (
      <AccountListCard
        testId={`${TestID.accListCard}_${index + 1}`}
        amount={account.balance}
        maskAccountNo={account.maskedAccountNo}
        icon={bank?.images?.icon_rectangle}
        bankName={bank?.fipName}
        style={[styles.card, { backgroundColor: color || theme.colors.TERTIARY.RUST[50] }]}
        status={status}
        fetchDataDetails={fetched}
        refreshing={linkReferenceMap[link ?? '']?.refreshing}
        onPress={() => {
          if (link !== undefined && status !== CONSENT_STATUS.PENDING) gotoTransactions(account);
        }}
        consentStatusOnPress={() => linkAccount(type)}
        onManualRefresh={() => refresh(account)}
      />
    );
  };

  return (
    <SafeArea>
      <AppBar
        bottomBorder={false}
        title={`${texts[SubAssetTitles[subType] ?? 'blank']} (${summary?.count ?? 0})`}
      />
      <SectionList
        sections={sections.map(section => ({
          ...section,
          accountCount: section.data.length,
          data:
            isShortened && !expanded.includes(section.title)
              ? section.data.slice(0, COLLAPSED_COUNT)
              : section.data,
        }))}
        extraData={linkReferenceMap}
        showsVerticalScrollIndicator={false}
        stickySectionHeadersEnabled={false}
        keyExtractor={(account, index) => `${linkOf(account)}_${index}`}
        style={{ backgroundColor: theme.colors.SHADES.DEFAULT }}
        ListHeaderComponent={
          <Box backgroundColor="NEUTRAL.900">
            <NetworthCard
              showInfo
              title={
                isDemat
                  ? getInvestmentText(
                      texts.aggCurrentValue,
                      texts.aggCurrentValueEquities,
                      texts.aggCurrentValueEtf,
                    )
                  : texts.totalCurrentValue
              }
              tooltipDesc={
                isDemat
                  ? getInvestmentText(
                      texts.currentValueDesc,
                      texts.currentValueDescEquities,
                      texts.currentValueDescEtf,
                    )
                  : subType === AssetTypes.CURRENT
                    ? texts.availableBalanceCurrentDesc
                    : texts.availableBalanceSavingsDesc
              }
              networth={summary?.totalBalance}
            />
            <CombinedTransactionsCard
              testId={TestID.combinedTxnCardPressable}
              label={isDemat ? texts.viewHoldingsNTransactions : texts.viewCombinedTransactions}
              icon={isDemat ? getIcons(true).StatementOfAccount : undefined}
              onPress={gotoCombinedTransactions}
            />
            {isDemat && <OpenDematAccount />}
            <GradientBar />
          </Box>
        }
        renderSectionHeader={({ section }) => (isDemat ? <DepositoryHeader fipId={section.title} /> : null)}
        renderItem={({ item, index }) => renderCard(item, index)}
        renderSectionFooter={({ section: { title, accountCount } }) =>
          isShortened && accountCount > COLLAPSED_COUNT ? (
            <MoreAccounts
              fipId={title}
              hidden={expanded.includes(title) ? 0 : accountCount - COLLAPSED_COUNT}
              onPress={() => setExpanded(toggled(expanded, title))}
            />
          ) : null
        }
        ListFooterComponent={
          <ConsentButtons
            primaryButtonLabel={isDemat ? texts.addDematAcc : texts.addBankAcc}
            primaryButtonOnPress={() => linkAccount(type)}
            style={styles.buttons}
          />
        }
      />
    </SafeArea>
  );
}

/** Invites customers to open a demat account at the bank itself, unless they have one. */
function OpenDematAccount() {
  const { openVELTRADematAccount } = useTranslations();
  const { VIOLET } = useSdkTheme().theme.colors.TERTIARY;
  const { DematReverse, PlusRoundWhite } = getIcons(true);
  const { veltraDematAccountExists } = useSdkContext().userContext;
  if (veltraDematAccountExists) return null;
  const { openVELTRAAccount } = getEnvConfig();
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => openVELTRAAccount && openExternalUrl(openVELTRAAccount)}
      style={[styles.openDemat, { backgroundColor: VIOLET[500] }]}
    >
      <DematReverse color="#FFFFFF" />
      <Text font="semibold" color="SHADES.WHITE_00" style={{ flex: 1 }}>
        {openVELTRADematAccount}
      </Text>
      <PlusRoundWhite color="#FFFFFF" />
    </Pressable>
  );
}

function DepositoryHeader({ fipId }: { fipId: string }) {
  const DepositoryIcon = depositoryIcon(fipId);
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingHorizontal={20}
      marginTop={8}
      marginBottom={16}
    >
      <Box
        width={48}
        height={48}
        alignItems="center"
        justifyContent="center"
        borderWidth={1}
        borderColor="NEUTRAL.300"
        borderRadius={24}
      >
        <DepositoryIcon />
      </Box>
      <Box flexShrink={1}>
        <Text font="semibold">{Depository[fipId]?.abbrevation ?? fipId}</Text>
        <Text size="xsmall" color="NEUTRAL.500">
          {Depository[fipId]?.label}
        </Text>
      </Box>
    </Box>
  );
}

/** `hidden`: how many accounts aren't shown; 0 if all are. */
function MoreAccounts({ fipId, hidden, onPress }: { fipId: string; hidden: number; onPress: () => void }) {
  const { more, account, accounts, showLess } = useTranslations();
  const name = Depository[fipId]?.abbrevation ?? fipId;
  return (
    <Pressable accessibilityRole="button" hitSlop={12} onPress={onPress} style={styles.more}>
      <Text font="semibold" color="PRIMARY.500" align="center">
        {hidden ? `+ ${hidden} ${more} ${name} ${hidden === 1 ? account : accounts}` : showLess}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 20, marginBottom: 16 },
  buttons: { marginHorizontal: 20, marginTop: 12, marginBottom: 40 },
  openDemat: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    marginHorizontal: 20,
    // Overlaps the upper edge of the white sheet below it.
    marginBottom: -16,
    zIndex: 1,
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderRadius: 16,
  },
  more: { marginBottom: 20 },
});
