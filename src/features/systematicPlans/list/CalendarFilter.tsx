import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { HeaderWithGradientBG } from '#/components/global/bars/HeaderWithGradientBG';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { FilterColumns } from '#/components/global/sheets/FilterPanel';
import { testIds } from '#/components/global/testIds';
import { useHandleAdobeEvents, usePageLoadPerVisit } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { goBack, useParams } from '#/core/navigation/navigation';
import { nextSort } from '#/core/nextSort';
import { toggled } from '#/core/toggled';
import { NO_FILTER, type PlanFilter, SORTS, STATUSES } from '../planFilter';

const { pages, cta } = analyticsKeys;

/** The sort order and filters of the plans. Choices take effect when they are applied. */
export function CalendarFilter() {
  const { t } = useTranslation();
  const { applied, onApply } = useParams<'sip_calendar', 'calendar_filter'>();
  usePageLoadPerVisit(pages.Systematic_Calendar_Landing_Page);
  const { handleClickEvent } = useHandleAdobeEvents(pages.Systematic_Calendar_Filter);
  const [{ sort, statuses }, setChosen] = useState(applied);
  const [openTab, setOpenTab] = useState(0);

  const leaveWith = (name: string, filter: PlanFilter) => () => {
    handleClickEvent(name);
    onApply(filter);
    goBack();
  };
  return (
    <ScreenFrame
      isList
      screenKey={testIds.sipCalendar.sys_calendar_filter_screen}
      header={<HeaderWithGradientBG title={t('dashboard.filter')} />}
      footer={
        <DualHorizontalButtons
          leftButtonLabel={t('common.reset')}
          onPressLeftButton={leaveWith(cta.Reset, NO_FILTER)}
          rightButtonLabel={t('common.apply')}
          onPressRightButton={leaveWith(cta.Apply, { sort, statuses })}
        />
      }
    >
      <FilterColumns
        openTab={openTab}
        onOpenTab={setOpenTab}
        showsZero
        tabs={[
          {
            label: 'dashboard.sort_by',
            rows: SORTS.map(({ by, up, down }) => {
              const isDescending = sort?.by === by && sort.direction === 'DESC';
              return {
                id: by,
                label: t(isDescending ? down : up),
                isChosen: sort?.by === by,
                icon: isDescending ? 'arrow-down' : 'arrow-up',
                onPress: () => setChosen({ statuses, sort: nextSort(sort, by) }),
              };
            }),
          },
          {
            label: 'common.status',
            rows: STATUSES.map(({ id, label }) => ({
              id,
              label: t(label),
              isChosen: statuses.includes(id),
              onPress: () => setChosen({ sort, statuses: toggled(statuses, id) }),
            })),
          },
        ]}
      />
    </ScreenFrame>
  );
}
