import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { CheckBoxField } from '#/components/global/fields/CheckBoxField';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { ValueWithDecimal } from '#/components/global/text/ValueWithDecimal';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { defaultTheme } from '#/components/global/theme/theme';
import { cacheService, localAuthKeys } from '#/core/cache';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { useBankLookup } from '#/core/hooks/useBankCall';
import { usePolling } from '#/core/hooks/usePolling';
import { currencyFormatterWithRupee } from '#/core/money/money';
import { useStore } from '#/core/store';
import { figuresOf } from '../figures';
import type { DematSummary } from '../types';
import { useDematStatement } from '../useDematStatement';
import { DematLineHolding } from './DematLineHolding';
import { MutualFundNoteModal } from './MutualFundNoteModal';

const ids = testIds.dematHolding;

/** The value of all demat holdings, with or without mutual funds, and the age of the figures. */
export function DematBlueCard({ summary }: { summary?: DematSummary }) {
  const { t } = useTranslation();
  const withFunds = useStore(state => state.isDematIncludingMutualFundChecked);
  const { total } = figuresOf(summary, withFunds);
  const hasParts = Number(total) > 0;
  const [isOpen, setIsOpen] = useState(false);
  const [isNoteShown, setIsNoteShown] = useState(false);

  const toggleFunds = async () => {
    const isNoteHidden = await cacheService.get(localAuthKeys.isDoNotShowThisAgainDematNoteModel);
    if (!withFunds && !isNoteHidden && typeof summary?.totalMF === 'number') setIsNoteShown(true);
    useStore.getState().setIsDematIncludingMutualFundChecked(!withFunds);
  };
  const canOpen = (summary?.totalMktVal ?? 0) > 0;
  return (
    <Box>
      <LinearGradient colors={defaultTheme.colorArrays.cardGradientColors} style={styles.card}>
        <Box flexDirection="row" justifyContent="space-between" alignItems="center">
          <Text variant="text12" color="whiteText" {...testID(ids.demat_blue_card_title)}>
            {t('common.market_value')}
          </Text>
          {canOpen && (
            <FontIcon
              name={isOpen ? 'circle-chevron-up' : 'chevron-circle-down'}
              size={scale(20)}
              color={colors.whiteText}
              accessibilityLabel={t(isOpen ? 'common.hide_analysis' : 'common.view_analysis')}
              onPress={() => setIsOpen(!isOpen && hasParts)}
            />
          )}
        </Box>
        <ValueWithDecimal
          value={currencyFormatterWithRupee(total, 2) || HYPHEN_PLACEHOLDER}
          mainValueTextColor="whiteText"
          testIdKey={ids.demat_blue_card_desc}
        />
        <CheckBoxField
          checked={withFunds}
          onChecked={toggleFunds}
          // The standard check box has the same blue as the card.
          checkedImage={<FontIcon name="square-check" type="solid" size={23} color={colors.whiteText} />}
          accessibilityLabel={t('common.include_mutual_funds_held_with_veltra_demat')}
          rightTextView={
            <Text variant="text12" color="whiteText" flex={1} marginLeft="spacing8">
              {t('common.include_mutual_funds_held_with_veltra_demat')}
            </Text>
          }
          {...testID(ids.include_mutual_funds_held_with_VELTRA_bank_checkbox)}
        />
        <PullDate />
      </LinearGradient>
      {isOpen && hasParts && <DematLineHolding summary={summary} />}
      <MutualFundNoteModal
        isVisible={isNoteShown}
        onClose={() => setIsNoteShown(false)}
        totalMF={summary?.totalMF}
      />
    </Box>
  );
}

/** When the depositories were last asked, with a button to ask them again. */
function PullDate() {
  const { t } = useTranslation();
  const { statement: { latestDataPullDate, latestDataPullStatus } = {}, load, refresh } = useDematStatement();
  const [refreshOnce, isRefreshing] = useBankLookup(refresh);
  const isInProgress = isRefreshing || latestDataPullStatus?.toLowerCase() !== 'success';
  const isFocused = useIsFocused();
  const isAwaited = isFocused && isInProgress && latestDataPullDate !== undefined;
  // A failed poll is retried automatically, with growing pauses.
  usePolling(isAwaited && !load.isOutdated, () => load.refetch({ cancelRefetch: false }));
  if (!latestDataPullDate) return null;
  return (
    <Box flexDirection="row" justifyContent="space-between" alignItems="center" gap={scale(12)}>
      <Text variant="text11" color="whiteText" flexShrink={1} {...testID(ids.demat_date_format)}>
        {latestDataPullDate}
      </Text>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={isInProgress}
        hitSlop={12}
        onPress={refreshOnce}
        style={styles.refresh}
      >
        {!isInProgress && <FontIcon name="sync" size={scale(12)} color={colors.whiteText} />}
        <Text variant="text12SB" color="whiteText">
          {t(isInProgress ? 'common.refresh_in_progress' : 'common.refresh')}
        </Text>
      </TouchableOpacity>
    </Box>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing8,
    padding: spacing.spacing16,
    borderRadius: borderRadii.cardBorderRadius,
  },
  refresh: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing4 },
});
