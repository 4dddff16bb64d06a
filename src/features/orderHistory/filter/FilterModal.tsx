import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import FontIcon from '#/components/global/FontIcon';
import type { GlyphName } from '#/components/global/glyphs';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { getScreenHeight } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import type { TextKey } from '#/core/i18n';
import type { ServiceProviderFilter } from '#/features/reporting/types';
import {
  countsOf,
  MODES,
  type Mode,
  nextSort,
  type OrderFilters,
  SIDES,
  type Side,
  STATUS_GROUPS,
  type StatusGroup,
  toggled,
} from './filters';

const { pages, cta, actions } = analyticsKeys;

const TABS: TextKey[] = [
  'dashboard.sort_by',
  'common.status',
  'common.investment_mode',
  'common.investment_type',
  'common.amc',
];

const ALL_STATUSES = Object.keys(STATUS_GROUPS) as StatusGroup[];

interface FilterModalProps {
  isVisible: boolean;
  /** What the list goes by now. */
  applied: OrderFilters;
  fundHouses: ServiceProviderFilter[];
  onApply: (filters: OrderFilters) => void;
  onReset: () => void;
  onClose: () => void;
}

/** "Sort & Filters": nothing counts until it is applied. */
export const FilterModal = ({ isVisible, ...sheet }: FilterModalProps) => (
  <SwipeableModal isVisible={isVisible} swipeDirection={null} fullWidth noBorderRad>
    {isVisible && <Filters {...sheet} />}
  </SwipeableModal>
);

function Filters({ applied, fundHouses, onApply, onReset, onClose }: Omit<FilterModalProps, 'isVisible'>) {
  const { t } = useTranslation();
  const { handlePageLoadEvent, handleClickEvent } = useHandleAdobeEvents(pages.Order_History_Filter);
  const [chosen, setChosen] = useState(applied);
  const [tab, setTab] = useState(0);
  useEffect(handlePageLoadEvent, []);
  const counts = countsOf(chosen);
  const change = (part: Partial<OrderFilters>) => setChosen({ ...chosen, ...part });
  const press = (name: string, run: () => void) => () => {
    handleClickEvent(name);
    run();
  };

  /** A row that wasn't ticked before is counted. */
  const row = (
    name: string,
    label: ReactNode,
    isChosen: boolean,
    part: Partial<OrderFilters>,
    icon?: GlyphName,
  ) => (
    <Row
      key={name}
      label={label}
      isChosen={isChosen}
      icon={icon}
      onPress={() => {
        if (!isChosen) handleClickEvent(name, actions.HyperLink);
        change(part);
      }}
    />
  );
  const { sort, statuses, mode, sides, houses } = chosen;
  const isDescending = sort?.direction === 'DESC';
  const hasAll = statuses.length === ALL_STATUSES.length;
  const rows = [
    () => [
      row(
        'Amount Low to High',
        t(sort?.by === 'amount' && isDescending ? 'common.amount_high_to_low' : 'common.amount_low_to_high'),
        sort?.by === 'amount',
        { sort: nextSort(sort, 'amount') },
        sort?.by === 'amount' && isDescending ? 'arrow-down' : 'arrow-up',
      ),
      row(
        'Previous Date to Recent Date',
        t(
          sort?.by === 'date' && !isDescending
            ? 'common.previous_date_to_recent_date'
            : 'common.recent_date_to_previous_date',
        ),
        sort?.by === 'date',
        { sort: nextSort(sort, 'date') },
        sort?.by === 'date' && !isDescending ? 'arrow-down' : 'arrow-up',
      ),
    ],
    () => [
      row('All', t('common.all'), hasAll, { statuses: hasAll ? [] : ALL_STATUSES }),
      ...ALL_STATUSES.map(group =>
        row(group, t(STATUS_GROUPS[group].label), statuses.includes(group), {
          statuses: toggled(statuses, group),
        }),
      ),
    ],
    () =>
      (Object.keys(MODES) as Mode[]).map(name =>
        row(name, t(MODES[name].label), mode === name, { mode: mode === name ? undefined : name }),
      ),
    () =>
      (Object.keys(SIDES) as Side[]).map(side =>
        row(side, t(SIDES[side].label), sides.includes(side), { sides: toggled(sides, side) }),
      ),
    () =>
      fundHouses.map(({ serviceProviderId: id = 0, serviceProviderName = '' }) =>
        row(serviceProviderName, serviceProviderName, houses.includes(id), { houses: toggled(houses, id) }),
      ),
  ];

  return (
    <>
      <Box flexDirection="row" justifyContent="space-between" padding="spacing20">
        <Text variant="text18SB" color="primaryText">
          {t('dashboard.filter')}
        </Text>
        <Text
          variant="text14SB"
          color="primaryColor"
          accessibilityRole="button"
          onPress={press(cta.Reset, onReset)}
        >
          {t('dashboard.clear_all')}
        </Text>
      </Box>
      <Box flexDirection="row" height={getScreenHeight(55)}>
        <Box style={styles.tabs}>
          {TABS.map((label, index) => (
            <TouchableOpacity
              key={label}
              accessibilityRole="tab"
              aria-selected={tab === index}
              onPress={() => setTab(index)}
              style={[styles.tab, tab === index && styles.openTab]}
            >
              <Text variant={tab === index ? 'text14SB' : 'text14'} color="primaryText" flex={1}>
                {t(label)}
              </Text>
              {counts[index] > 0 && (
                <Text variant="text12SB" color="primaryColor">
                  {counts[index]}
                </Text>
              )}
            </TouchableOpacity>
          ))}
        </Box>
        <ScrollView style={styles.rows}>{rows[tab]()}</ScrollView>
      </Box>
      <Box padding="spacing20">
        <DualHorizontalButtons
          leftButtonLabel={t('common.cancel')}
          onPressLeftButton={press(cta.Cancel, onClose)}
          rightButtonLabel={t('buttonLabel.apply')}
          onPressRightButton={press(cta.Apply, () => onApply(chosen))}
        />
      </Box>
    </>
  );
}

interface RowProps {
  label: ReactNode;
  isChosen: boolean;
  icon?: GlyphName;
  onPress: () => void;
}

const Row = ({ label, isChosen, icon = 'check', onPress }: RowProps) => (
  <TouchableOpacity accessibilityRole="checkbox" aria-checked={isChosen} onPress={onPress} style={styles.row}>
    <FontIcon name={icon} size={14} color={isChosen ? colors.primaryBtn : colors.greyBackground} />
    <Text variant={isChosen ? 'text14SB' : 'text14'} color={isChosen ? 'primaryBtn' : 'primaryText'} flex={1}>
      {label}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  tabs: { width: '40%', backgroundColor: colors.text_100 },
  tab: { flexDirection: 'row', alignItems: 'center', padding: spacing.spacing16, gap: spacing.spacing8 },
  openTab: { backgroundColor: colors.mainBackground },
  rows: { flex: 1, paddingHorizontal: spacing.spacing16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    paddingVertical: spacing.spacing16,
  },
});
