import { useState } from 'react';
import type { HoldingsRow } from '#/bank/portfolio/types';
import { QueryGate, type QueryState } from '#/components/global/notices/QueryGate';
import { FilterPanel } from '#/components/global/sheets/FilterPanel';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { testIds } from '#/components/global/testIds';
import { useHandleAdobeEvents, usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { toggled } from '#/core/toggled';
import { ASSETS, FILTER_GROUPS, type Ticked } from './holdingFilter';

const { cta, actions } = analyticsKeys;
const ids = testIds.dashboardFlow;
const TAB_NAMES = ['AMC', 'Category', 'Asset type'];

interface FilterModalProps {
  /** The analytics name of the page below the sheet. */
  page: string;
  isVisible: boolean;
  choices: QueryState & { groups?: HoldingsRow[][] };
  /** The filters that are in use. */
  applied: Ticked;
  onApply: (ticked: Ticked, hasChangedAssets: boolean) => void;
  onReset: () => void;
  onClose: () => void;
}

/** The filter sheet for holdings. Choices take effect when they are applied. */
export function FilterModal({ isVisible, onClose, onReset, ...sheet }: FilterModalProps) {
  const { handleClickEvent } = useHandleAdobeEvents(`${sheet.page} Filter`);
  const [tab, setTab] = useState(0);
  const cancel = () => {
    handleClickEvent(cta.Cancel);
    onClose();
  };
  const reset = () => {
    handleClickEvent(cta.Reset);
    setTab(0);
    onReset();
  };
  return (
    <SwipeableModal
      isVisible={isVisible}
      swipeDirection={null}
      onBackdropPress={cancel}
      handleBackButton={cancel}
      fullWidth
      halfHeight
      height="85%"
      topPaddingNone
    >
      {isVisible && <Filters {...sheet} tab={tab} setTab={setTab} onReset={reset} onCancel={cancel} />}
    </SwipeableModal>
  );
}

interface FiltersProps
  extends Pick<FilterModalProps, 'page' | 'choices' | 'applied' | 'onApply' | 'onReset'> {
  tab: number;
  setTab: (tab: number) => void;
  onCancel: () => void;
}

function Filters({ page, choices, applied, onApply, onReset, onCancel, tab, setTab }: FiltersProps) {
  const holdingsPage = useHandleAdobeEvents(page);
  const { handleClickEvent } = usePageLoad(`${page} Filter`);
  const [ticked, setTicked] = useState(applied);
  const [hasChangedAssets, setHasChangedAssets] = useState(false);

  const tick = (group: number, id: number, name: string) => {
    handleClickEvent(name, actions.HyperLink);
    setTicked(ticked.with(group, toggled(ticked[group], id)));
    if (group === ASSETS) setHasChangedAssets(true);
  };
  const openTab = (next: number) => {
    holdingsPage.handleClickEvent(TAB_NAMES[next]);
    setTab(next);
  };
  const apply = () => {
    handleClickEvent(cta.Apply);
    onApply(ticked, hasChangedAssets);
  };
  return (
    <FilterPanel
      tabs={FILTER_GROUPS.map(({ label, id: idField, name: nameField }, group) => ({
        label,
        rows: (choices.groups?.[group] ?? []).flatMap(row => {
          const id = row[idField];
          const name = row[nameField];
          if (id === undefined || !name) return [];
          return {
            id,
            label: name,
            isChosen: ticked[group].includes(id),
            onPress: () => tick(group, id, name),
          };
        }),
      }))}
      openTab={tab}
      onOpenTab={openTab}
      onReset={onReset}
      onCancel={onCancel}
      onApply={apply}
      notice={choices.groups ? undefined : <QueryGate isSmall queries={[choices]} />}
      ids={{
        title: ids.dashboard_flow_mf_holdings_filter_modal_title,
        reset: ids.dashboard_flow_mf_holdings_filter_modal_clear_all_btn,
        tab: ids.dashboard_flow_mf_holdings_filter_modal_tab_list_btn,
        cancel: ids.dashboard_flow_mf_holdings_filter_modal_cancel_btn,
        apply: ids.dashboard_flow_mf_holdings_filter_modal_apply_btn,
      }}
    />
  );
}
