import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FilterPanel, type FilterRow, type FilterTab } from '#/components/global/sheets/FilterPanel';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import type { TextKey } from '#/core/i18n/i18n';
import { toggled } from '#/core/toggled';
import type { FundHouse, InstrumentCategory } from '#/core/types';
import { ALL_SCHEME_OPTIONS, type FundFilters, hasAllOptions, NO_FILTERS, SCHEME_OPTIONS } from './filters';

const { pages, cta, actions } = analyticsKeys;

interface FilterModalProps {
  isVisible: boolean;
  /** The filters that are in use. */
  applied: FundFilters;
  houses: FundHouse[];
  /** Empty if the list has a fixed category. */
  categories: InstrumentCategory[];
  onApply: (filters: FundFilters) => void;
  onClose: () => void;
}

/** The "Sort & Filters" sheet for funds. Choices take effect when they are applied, "Reset" at once. */
export function FilterModal({ isVisible, ...sheet }: FilterModalProps) {
  const [tab, setTab] = useState(0);
  return (
    <SwipeableModal
      isVisible={isVisible}
      handleBackButton={sheet.onClose}
      swipeDirection={null}
      fullWidth
      topPaddingNone
    >
      {isVisible && <Filters tab={tab} setTab={setTab} {...sheet} />}
    </SwipeableModal>
  );
}

interface FiltersProps extends Omit<FilterModalProps, 'isVisible'> {
  tab: number;
  setTab: (tab: number) => void;
}

function Filters({ tab, setTab, applied, houses, categories, onApply, onClose }: FiltersProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(pages.MF_Filter);
  const [chosen, setChosen] = useState(applied);

  const row = (id: number, name: string, isChosen: boolean, change: Partial<FundFilters>): FilterRow => ({
    id,
    label: name,
    isChosen,
    onPress: () => {
      handleClickEvent(name, actions.HyperLink, { id });
      setChosen({ ...chosen, ...change });
    },
  });
  const houseRows = houses.map(({ id, name }) =>
    row(id, name, chosen.houses.includes(id), { houses: toggled(chosen.houses, id) }),
  );
  const categoryTab = (label: TextKey, asset: number): FilterTab => {
    const rows = categories
      .filter(({ assetId }) => assetId === asset)
      .map(({ id, name }) =>
        row(id, name, chosen.categories.includes(id), { categories: toggled(chosen.categories, id) }),
      );
    return { label, rows, isHidden: rows.length === 0 };
  };
  const hasAll = hasAllOptions(chosen);
  const optionRows = [
    row(0, t('common.all'), hasAll, { schemeOptions: hasAll ? [] : ALL_SCHEME_OPTIONS }),
    ...ALL_SCHEME_OPTIONS.map((option, index) =>
      row(index + 1, t(SCHEME_OPTIONS[option].label), chosen.schemeOptions.includes(option), {
        schemeOptions: toggled(chosen.schemeOptions, option),
      }),
    ),
  ];
  const tabs: FilterTab[] = [
    { label: 'diy.amc', rows: houseRows, isHidden: houseRows.length === 0 },
    categoryTab('common.equity', 5),
    { label: 'diy.scheme_option', rows: optionRows },
    categoryTab('common.debt', 4),
    categoryTab('common.hybrid', 9),
    categoryTab('common.commodities', 3),
  ];

  // The rows of a tab may not have loaded yet.
  const openIndex = tabs[tab].isHidden ? tabs.findIndex(({ isHidden }) => !isHidden) : tab;
  const openTab = (index: number) => {
    handleClickEvent(tabs[index].label, actions.HyperLink, { tab: index });
    setTab(index);
  };
  const reset = () => {
    handleClickEvent(cta.Reset);
    setTab(0);
    onApply(NO_FILTERS);
  };
  const cancel = () => {
    handleClickEvent(cta.Cancel);
    onClose();
  };
  const apply = () => {
    handleClickEvent(cta.Apply);
    onApply(chosen);
  };
  return (
    <FilterPanel
      tabs={tabs}
      openTab={openIndex}
      onOpenTab={openTab}
      onReset={reset}
      onCancel={cancel}
      onApply={apply}
    />
  );
}
