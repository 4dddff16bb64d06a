import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { PlanKind } from '#/bank/plans/planSettings';
import type { SystematicDateSummary } from '#/bank/plans/types';
import { Box } from '#/components/global/Box';
import { FilterButton } from '#/components/global/buttons/FilterButton';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { spacing } from '#/components/global/theme/spacing';
import { type PlanFilter, tickedRowCount } from '../planFilter';
import { PLAN_TEXTS } from '../planTexts';
import { countLine } from './countLine';

const ids = testIds.sipCalendar;
const TITLE_IDS = { sip: ids.your_sips, stp: ids.your_stps, swp: ids.your_swps };

interface ListHeaderWithFilterProps {
  kind: PlanKind;
  /** Undefined if it couldn't be loaded. Then no numbers are shown. */
  summary?: SystematicDateSummary;
  filter: PlanFilter;
  hasRows: boolean;
  onFilterIconPress: () => void;
}

/** The header of the list, with the number of plans and the filter button. */
export function ListHeaderWithFilter({
  kind,
  summary,
  filter,
  hasRows,
  onFilterIconPress,
}: ListHeaderWithFilterProps) {
  const { t } = useTranslation();
  const counted = hasRows && countLine(kind, filter, summary, t);
  return (
    <Box style={styles.header}>
      <Box flex={1}>
        <Text variant="text18SB" color="primaryText" {...testID(TITLE_IDS[kind])}>
          {t('sip_calendar.your_sips', { currentTxnType: t(PLAN_TEXTS[kind].plural) })}
        </Text>
        {counted && (
          <Text
            variant="text12"
            color="greyText"
            marginTop="spacing4"
            {...testID(ids.sys_calendar_active_pause_count_text)}
          >
            {counted}
          </Text>
        )}
      </Box>
      <FilterButton count={tickedRowCount(filter)} onPress={onFilterIconPress} />
    </Box>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing16,
    paddingHorizontal: spacing.spacing20,
    paddingVertical: spacing.spacing16,
  },
});
