import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { GlyphName } from '#/components/global/glyphs';
import { FilterPanel, type FilterRow, type FilterTab } from '#/components/global/sheets/FilterPanel';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { nextSort } from '#/core/nextSort';
import { toggled } from '#/core/toggled';
import type { ServiceProviderFilter } from '#/features/reporting/types';
import {
  MODES,
  type Mode,
  type OrderFilters,
  SIDES,
  type Side,
  STATUS_GROUPS,
  type StatusGroup,
} from './filters';

const { pages, cta, actions } = analyticsKeys;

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
  const change = (part: Partial<OrderFilters>) => setChosen({ ...chosen, ...part });
  const press = (name: string, run: () => void) => () => {
    handleClickEvent(name);
    run();
  };

  /** A row that wasn't ticked before is counted, by what analytics know it by. */
  const row = (
    name: string,
    label: ReactNode,
    isChosen: boolean,
    part: Partial<OrderFilters>,
    filterObj: { id: number | readonly number[]; type: string },
    icon?: GlyphName,
  ): FilterRow => ({
    id: name,
    label,
    isChosen,
    icon,
    onPress: () => {
      if (!isChosen) handleClickEvent(name, actions.HyperLink, { filterObj });
      change(part);
    },
  });
  const { sort, statuses, mode, sides, houses } = chosen;
  const isDescending = sort?.direction === 'DESC';
  const hasAll = statuses.length === ALL_STATUSES.length;
  const tabs: FilterTab[] = [
    {
      label: 'dashboard.sort_by',
      rows: [
        row(
          'Amount Low to High',
          t(
            sort?.by === 'amount' && isDescending ? 'common.amount_high_to_low' : 'common.amount_low_to_high',
          ),
          sort?.by === 'amount',
          { sort: nextSort(sort, 'amount') },
          { id: 13, type: 'Sort By' },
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
          { sort: nextSort(sort, 'date', 'DESC') },
          { id: 14, type: 'Sort By' },
          sort?.by === 'date' && !isDescending ? 'arrow-down' : 'arrow-up',
        ),
      ],
    },
    {
      label: 'common.status',
      rows: [
        row(
          'All',
          t('common.all'),
          hasAll,
          { statuses: hasAll ? [] : ALL_STATUSES },
          { id: [], type: 'Status' },
        ),
        ...ALL_STATUSES.map(group =>
          row(
            group,
            t(STATUS_GROUPS[group].label),
            statuses.includes(group),
            { statuses: toggled(statuses, group) },
            { id: STATUS_GROUPS[group].codes, type: 'Status' },
          ),
        ),
      ],
    },
    {
      label: 'common.investment_mode',
      rows: (Object.keys(MODES) as Mode[]).map(name =>
        row(
          name,
          t(MODES[name].label),
          mode === name,
          { mode: mode === name ? undefined : name },
          { id: MODES[name].id, type: 'Investment Mode' },
        ),
      ),
    },
    {
      label: 'common.investment_type',
      rows: (Object.keys(SIDES) as Side[]).map(side =>
        row(
          side,
          t(SIDES[side].label),
          sides.includes(side),
          { sides: toggled(sides, side) },
          { id: SIDES[side].code, type: 'Investment Type' },
        ),
      ),
    },
    {
      label: 'common.amc',
      rows: fundHouses.map(({ serviceProviderId: id = 0, serviceProviderName = '' }) =>
        row(
          serviceProviderName,
          serviceProviderName,
          houses.includes(id),
          { houses: toggled(houses, id) },
          { id, type: 'AMC' },
        ),
      ),
    },
  ];

  return (
    <FilterPanel
      tabs={tabs}
      openTab={tab}
      onOpenTab={setTab}
      onReset={press(cta.Reset, onReset)}
      onCancel={press(cta.Cancel, onClose)}
      onApply={press(cta.Apply, () => onApply(chosen))}
    />
  );
}
