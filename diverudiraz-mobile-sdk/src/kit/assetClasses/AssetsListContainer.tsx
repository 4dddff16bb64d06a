/*
 * Lays out one class of accounts from top to bottom: title, accounts, an optional card for adding
 * more, and a banner that leads to an analyser. The length of `data` picks the middle part: an
 * inviting banner for none, one wide card for a single entry, a sideways list for several. Texts
 * and colours of both banners come from configs looked up by `type`. Presses either go back to the
 * caller or navigate: a card opens the accounts of its kind, the lower banner the analyser.
 */
import { StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { colorOf, useSdkTheme } from '#/components/packages/theme';
import { FlatList } from '#/platform/lists';
import { AnalyserBannerConfig, NewAssetBannerConfig } from '../../accounts/bannerConfig';
import type { AccountSubTypeSummary } from '../../accounts/types';
import { Navigation } from '../../navigation/Navigation';
import { Screens } from '../../navigation/Screens';
import { tellNoAccess } from '../../session/tellNoAccess';
import { type AssetClass, AssetStringMap } from '../../settings/constants';
import { TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { Banner } from '../banners/Banner';
import { AddNewAssetCard } from './AddNewAssetCard';
import { AssetTitleView } from './AssetTitleView';
import { AssetTypesCard } from './AssetTypesCard';
import { AssetTypesCardShimmer } from './AssetTypesCardShimmer';
import { NewAssetBanner } from './NewAssetBanner';
import { UpComingInvetments } from './UpComingInvetments';

interface AssetsListContainerProps {
  type: AssetClass;
  assetLabel?: string;
  newAssetTitle?: string;
  /**
   * One entry for each kind of account. The list uses `type` as its key, so no two entries may
   * share it.
   */
  data: AccountSubTypeSummary[];
  /** How many accounts the whole class has. */
  count?: number;
  loading?: boolean;
  /** Adds accounts of the class. */
  onPress?: (type: AssetClass) => void;
  /**
   * Passing it is what makes the card for adding accounts appear.
   */
  OnPressAddNewAsset?: () => void;
  /** The class isn't offered yet. */
  comingSoon?: boolean;
  /**
   * AssetTypesCard hides balances by default, while here the default is false. The value is
   * therefore passed on explicitly, and balances show unless the caller hides them.
   */
  hideBalance?: boolean;
  /** Which classes have an account that can be opened. */
  activeAccountData?: Partial<Record<AssetClass, boolean>>;
}

/**
 * The screen that the lower banner opens for each class. A class without an entry has no analyser,
 * and a press then goes nowhere.
 */
const ANALYSERS: Partial<
  Record<AssetClass, typeof Screens.SPEND_ANALYSER_TABS | typeof Screens.PORTFOLIO_ANALYSER>
> = { DEPOSIT: Screens.SPEND_ANALYSER_TABS, INVESTMENT: Screens.PORTFOLIO_ANALYSER };

/** A class of accounts: its kinds, how to add more, and the banner of its analyser. */
export function AssetsListContainer({
  type,
  assetLabel,
  newAssetTitle,
  data,
  count = 0,
  loading = false,
  onPress,
  OnPressAddNewAsset,
  comingSoon = false,
  hideBalance = false,
  activeAccountData,
}: AssetsListContainerProps) {
  const texts = useTranslations();
  const { theme } = useSdkTheme();
  // Either lookup may find nothing for a class, which is why the texts below are read behind `&&`
  // or `?.`.
  const newAsset = NewAssetBannerConfig()[type];
  const analyser = AnalyserBannerConfig()[type];
  // Takes the class from the props and ignores the plain string that AssetTitleView passes to its
  // handler. `onPress` thus gets an AssetClass without a cast, and the title and the banner can
  // share one function.
  const addAccounts = () => onPress?.(type);

  const gotoAnalyser = () => {
    // The access check comes before the route, so a class without an account that can be opened
    // doesn't reach its analyser. For INVESTMENT, `{ DEPOSIT: true }` leads to tellNoAccess, and
    // `{ INVESTMENT: true }` opens PORTFOLIO_ANALYSER. If the caller leaves the whole record out,
    // the check is skipped.
    if (activeAccountData && !activeAccountData[type]) tellNoAccess(data);
    else if (ANALYSERS[type]) Navigation.navigate(ANALYSERS[type]);
  };

  // Gives false instead of a card while loading, or when the count is missing or 0. JSX accepts
  // false as a child, but the list's renderItem needs an element or null, hence the `|| null`
  // there. A kind that AssetStringMap doesn't know gets the text under 'blank'. The press passes
  // on both the class and the kind, which the accounts screen receives as params.
  const renderCard = (entry: AccountSubTypeSummary, expanded: boolean) =>
    !loading &&
    (entry.count ?? 0) > 0 && (
      <AssetTypesCard
        testId={TestID.assetTypeCard}
        label={texts[AssetStringMap[entry.type] ?? 'blank']}
        count={entry.count}
        totalBalance={entry.totalBalance}
        showPercentageChange={false}
        type={entry.type}
        hideBalance={hideBalance}
        expanded={expanded}
        onPressed={() => Navigation.navigate(Screens.ACCOUNTS, { params: { type, subType: entry.type } })}
      />
    );

  return (
    <Box>
      <AssetTitleView
        type={type}
        label={assetLabel}
        count={count}
        loading={loading}
        onPress={addAccounts}
        testId={TestID.seeAllTextPress}
        tooltipDesc={newAsset && texts[newAsset.tooltipDesc]}
      />
      {data.length === 0 && (
        <NewAssetBanner
          expanded
          icon={newAsset?.icon}
          backgroundColor={newAsset?.backgroundColor}
          label={newAsset?.label && texts[newAsset.label]}
          title={newAsset && texts[newAsset.title]}
          description={newAsset && texts[newAsset.descriptionLarge]}
          buttonText={newAsset && texts[newAsset.buttonText]}
          titleGradient={newAsset?.titleGradient}
          descriptionColor={newAsset?.descriptionColor}
          onPress={addAccounts}
          style={styles.banner}
        />
      )}
      {data.length === 1 && <Box alignItems="center">{renderCard(data[0], true)}</Box>}
      {(loading || data.length > 1) && (
        <FlatList
          horizontal
          data={data}
          showsHorizontalScrollIndicator={false}
          keyExtractor={entry => entry.type}
          style={styles.list}
          contentContainerStyle={styles.cards}
          ListEmptyComponent={
            comingSoon ? (
              <UpComingInvetments title={texts.mutualFunds} desc={texts.workingOnInvestments} />
            ) : (
              <AssetTypesCardShimmer />
            )
          }
          renderItem={({ item }) => renderCard(item, false) || null}
        />
      )}
      {OnPressAddNewAsset && (
        <AddNewAssetCard label={newAssetTitle} loading={loading} onPress={OnPressAddNewAsset} />
      )}
      {data.length > 0 && (
        <Box flexDirection="row" marginTop={16}>
          <Banner
            loading={loading}
            title={analyser && texts[analyser.title]}
            description={analyser && texts[analyser.description]}
            titleGradientColors={analyser?.titleGradient}
            color={analyser?.backgroundColor}
            arrowColor={analyser?.arrowColor}
            descriptionStyle={analyser && { color: colorOf(theme, analyser.descriptionColor) }}
            onPress={gotoAnalyser}
          />
        </Box>
      )}
    </Box>
  );
}

/**
 * The negative margin of `list` and the padding of `cards` belong together: both are 16, so the
 * first card still lines up with the page before any scrolling. Change one and the other must
 * follow.
 */
const styles = StyleSheet.create({
  banner: { borderRadius: 20 },
  // The cards scroll to the edge of the screen, past the page's margin.
  list: { marginHorizontal: -16 },
  cards: { gap: 16, paddingVertical: 4, paddingHorizontal: 16 },
});
