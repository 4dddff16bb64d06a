/*
 * Lists the classes of accounts in a horizontal row and picks a card for each. `renderCard` tries
 * the cases in order: an announced class, one that isn't offered, one without accounts, and one
 * with accounts. Presses go back to the caller through two callbacks, `onPress` for a class with
 * accounts and `onboardOnPress` for one without. While `data` is missing or empty, the row shows
 * the skeleton.
 */
import { StyleSheet } from 'react-native';
import { object, string } from '#/core/schema';
import { FlatList } from '#/platform/lists';
import { useWindowSize } from '#/platform/window';
import { NewAssetBannerConfig } from '../../accounts/bannerConfig';
import { isClassOffered } from '../../accounts/offer';
import type { AssetClassSummary } from '../../accounts/types';
import { type AssetClass, AssetStringMap } from '../../settings/constants';
import type { StringKey } from '../../settings/strings';
import { TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { AssetCard, type AssetCardStyle } from './AssetCard';
import { AssetCardShimmer } from './AssetCardShimmer';
import { NewAssetBanner } from './NewAssetBanner';
import { UpcomingAssetCard } from './UpcomingAssetCard';

/**
 * Spread into each class's look, although just those with `showProgressBar` draw a bar with them.
 */
const progressColors = { progressColor: '#FEC93B', progressBackgroundColor: 'rgba(255,255,255,0.2)' };

/** How the card of each class looks. */
export const AssetCardConfig: Record<AssetClass, AssetCardStyle> = {
  DEPOSIT: {
    ...progressColors,
    primaryColor: 'TERTIARY.VIOLET.600',
    primaryDarkColor: 'TERTIARY.VIOLET.700',
    textColor: 'SHADES.DEFAULT',
    showProgressBar: true,
  },
  INVESTMENT: {
    ...progressColors,
    primaryColor: 'TERTIARY.PURPLE.600',
    primaryDarkColor: 'TERTIARY.PURPLE.700',
    textColor: 'SHADES.DEFAULT',
    showProgressBar: true,
  },
  LIABILITIES: {
    ...progressColors,
    primaryColor: 'TERTIARY.RUST.500',
    primaryDarkColor: 'TERTIARY.RUST.600',
    textColor: 'SHADES.DEFAULT',
  },
};

/** The keys of the texts that announce a class. */
const ComingSoon = object({ title: string, description: string });

interface AssetClassesProps {
  data?: AssetClassSummary[];
  /**
   * Passed on to each `AssetCard`, which uses it for the share in its progress bar.
   */
  networth?: number;
  /** Called when a class with accounts is pressed. */
  onPress?: (type: AssetClass) => void;
  /** Called when accounts of a class are to be added. */
  onboardOnPress?: (type: AssetClass) => void;
  /**
   * Always handed to `AssetCard` explicitly, so balances are visible here by default although that
   * card hides them by default.
   */
  hideBalance?: boolean;
}

/** A card for each class of accounts: its value, or how to add accounts. */
export function AssetClasses({
  data = [],
  networth = 1,
  onPress,
  onboardOnPress,
  hideBalance = false,
}: AssetClassesProps) {
  const texts = useTranslations();
  const { width } = useWindowSize();
  // Turns a key from the data or the banner settings into its text. A missing or unknown key gives
  // an empty string rather than undefined.
  const textOf = (key?: string) => (key ? (texts[key as StringKey] ?? '') : '');

  // The order matters. An announcement comes first, so it is shown even for a class that isn't
  // offered. The check for the offer comes before the count, so such a class gets neither a banner
  // nor a card.
  const renderCard = ({ type, comingSoon, count, totalBalance, growth }: AssetClassSummary) => {
    const name = type as AssetClass;
    // A type that isn't in the map gets the text under `blank`.
    const label = texts[AssetStringMap[type] ?? 'blank'];
    // Checks the shape of `comingSoon` before its keys are used; the announcement is drawn if the
    // check returns a value.
    const upcoming = ComingSoon(comingSoon);
    if (upcoming)
      return (
        <UpcomingAssetCard
          label={label}
          title={textOf(upcoming.title)}
          description={textOf(upcoming.description)}
          config={AssetCardConfig[name] ?? AssetCardConfig.LIABILITIES}
        />
      );
    // Past this point, the class is offered in the app.
    if (!isClassOffered(name)) return null;
    if (count === 0) {
      // A class without a banner in the settings yields undefined, which `renderItem` turns into
      // null, so nothing is drawn for it.
      const banner = NewAssetBannerConfig()[name];
      return (
        banner && (
          <NewAssetBanner
            icon={banner.icon}
            backgroundColor={banner.backgroundColor}
            label={textOf(banner.label)}
            title={texts[banner.title]}
            description={texts[banner.descriptionSmall]}
            titleGradient={banner.titleGradient}
            descriptionColor={banner.descriptionColor}
            buttonText={texts[banner.buttonText]}
            onPress={() => onboardOnPress?.(name)}
            style={styles.banner}
          />
        )
      );
    }
    // A single card fills the row: the window's width less the padding of 20 on both sides, so 360
    // gives 320. With two or more classes, `style` is false, which React Native ignores, and the
    // card keeps its width of 300.
    return (
      <AssetCard
        testId={TestID.assetListCard}
        config={AssetCardConfig[name]}
        label={label}
        networth={networth}
        totalBalance={totalBalance}
        count={count}
        percentageChange={growth}
        hideBalance={hideBalance}
        onPress={() => onPress?.(name)}
        style={data.length === 1 && { width: width - 40 }}
      />
    );
  };

  // The type serves as the key, so each class may occur just once in `data`.
  return (
    <FlatList
      horizontal
      data={data}
      showsHorizontalScrollIndicator={false}
      keyExtractor={({ type }) => type}
      style={styles.list}
      contentContainerStyle={styles.row}
      ListEmptyComponent={AssetCardShimmer}
      renderItem={({ item }) => renderCard(item) ?? null}
    />
  );
}

/**
 * `flexGrow: 0` keeps the list as high as its cards instead of filling the screen. The upper
 * padding of 14 leaves room for the chip that rises 8 above an `AssetCard`. Change the side
 * padding of 20 together with the 40 subtracted from a single card's width. The banner's measures
 * match those of the skeleton cards.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  row: { gap: 16, paddingHorizontal: 20, paddingTop: 14, paddingBottom: 20 },
  banner: { width: 300, minHeight: 130, borderRadius: 20 },
});
