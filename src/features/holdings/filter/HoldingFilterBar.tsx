import { startTransition, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { FilterButton } from '#/components/global/buttons/FilterButton';
import { FilterPill } from '#/components/global/buttons/FilterPill';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useFilterProductHolding } from '../queries';
import { FilterModal } from './FilterModal';
import {
  ASSETS,
  type AssetQuickFilter,
  type HoldingSearchFilter,
  NOTHING_TICKED,
  quickFilters,
  searchFilterOf,
  type Ticked,
} from './holdingFilter';

const { pages, cta, actions } = analyticsKeys;
const ALL: AssetQuickFilter['title'] = 'common.all';

interface HoldingFilterBarProps {
  /** Limits the list, and with it the available filters. */
  searchFilter: object;
  onFiltering: (filter: HoldingSearchFilter) => void;
  clearAllFilter: () => void;
  disabled: boolean;
  /** The analytics name of the page with the list. */
  page?: string;
}

/** The filters above a list of holdings: buttons for kinds of assets, and a sheet with more. */
export function HoldingFilterBar({
  searchFilter,
  onFiltering,
  clearAllFilter,
  disabled,
  page = pages.Nestora_Holdings,
}: HoldingFilterBarProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(page);
  const choices = useFilterProductHolding(searchFilter);
  const [ticked, setTicked] = useState(NOTHING_TICKED);
  /** The button that is marked. Its index changes if the customer no longer holds a kind of asset. */
  const [pill, setPill] = useState(ALL);
  const [isOpen, setIsOpen] = useState(false);
  const pills = quickFilters(choices.groups?.[ASSETS]);

  const apply = (chosen: Ticked, chosenPill: typeof ALL) => {
    setTicked(chosen);
    setPill(chosenPill);
    setIsOpen(false);
    // The pill reacts to the touch at once. The list follows.
    startTransition(() => onFiltering(searchFilterOf(choices.groups ?? [], chosen)));
  };
  const reset = () => {
    setTicked(NOTHING_TICKED);
    setPill(ALL);
    setIsOpen(false);
    startTransition(clearAllFilter);
  };
  const pressPill = ({ title, assetId }: AssetQuickFilter) => {
    handleClickEvent(t(title), actions.HyperLink);
    apply(ticked.with(ASSETS, assetId === undefined ? [] : [assetId]), title);
  };
  const open = () => {
    handleClickEvent(cta.Filter);
    setIsOpen(true);
  };

  return (
    <Box style={[styles.bar, disabled && styles.disabled]} pointerEvents={disabled ? 'none' : 'auto'}>
      <Box style={styles.pills}>
        {pills.map(asset => (
          <FilterPill
            key={asset.title}
            label={t(asset.title)}
            isSelected={asset.title === pill}
            onPress={() => pressPill(asset)}
            {...testID(asset.testId)}
          />
        ))}
      </Box>
      <FilterButton count={ticked.flat().length} onPress={open} style={styles.button} />
      <FilterModal
        page={page}
        isVisible={isOpen}
        choices={choices}
        applied={ticked}
        onApply={(chosen, hasChangedAssets) => apply(chosen, hasChangedAssets ? ALL : pill)}
        onReset={reset}
        onClose={() => setIsOpen(false)}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.spacing8 },
  disabled: { opacity: 0.5 },
  // Wraps long names: a row to swipe would turn the page, if it is on a page with tabs.
  pills: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: spacing.spacing12,
    paddingLeft: spacing.pageSpacing,
    paddingVertical: spacing.spacing4,
  },
  button: {
    paddingVertical: spacing.spacing4,
    paddingLeft: spacing.spacing16,
    paddingRight: spacing.pageSpacing,
    borderLeftWidth: 1,
    borderColor: colors.greyBackground,
  },
});
