import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { FilterButton } from '#/components/global/buttons/FilterButton';
import { FilterPill } from '#/components/global/buttons/FilterPill';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { spacing } from '#/components/global/theme/spacing';
import { LiveRegion } from '#/components/LiveRegion';

/** Keeps the line's height while the text is empty. */
const NO_BREAK_SPACE = '\u00a0';

interface FundsFilterProps {
  /** The number of results. Undefined while it isn't known. */
  total?: number;
  isRecommended: boolean;
  /** Undefined if the list only has recommended funds. */
  setIsRecommended?: (isRecommended: boolean) => void;
  /** How many filters are set. */
  counter: number;
  handleOpenFilter: () => void;
}

/** The line above the list of funds, with the number of results and the filter buttons. */
export function FundsFilter(props: FundsFilterProps) {
  const { total, isRecommended, setIsRecommended, counter, handleOpenFilter } = props;
  const { t } = useTranslation();
  const countText =
    total === undefined
      ? undefined
      : t(total > 1 ? 'common.count_of_mutual_fund_schemes' : 'common.count_of_mutual_fund_scheme', {
          count: total,
        });
  return (
    <Box style={styles.bar} {...testID(testIds.diyFlow.diy_switch_recommended_main_container)}>
      <Box flex={1} gap={8}>
        {setIsRecommended && (
          <Box flexDirection="row">
            <FilterPill
              label={t('common.all')}
              isSelected={!isRecommended}
              onPress={() => setIsRecommended(false)}
            />
            <FilterPill
              label={t('common.recommended')}
              isSelected={isRecommended}
              onPress={() => setIsRecommended(true)}
            />
          </Box>
        )}
        <LiveRegion announcement={countText}>
          <Text variant="text12" color="greyText">
            {countText ?? NO_BREAK_SPACE}
          </Text>
        </LiveRegion>
      </Box>
      <FilterButton count={counter} onPress={handleOpenFilter} />
    </Box>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.spacing12,
    paddingHorizontal: spacing.pageSpacing,
  },
});
