import { useTranslation } from 'react-i18next';
import ErrorView from '#/components/global/notices/ErrorView';
import { NoResultsView } from '#/components/global/notices/NoResultsView';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import type { TextKey } from '#/core/i18n/i18n';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { EmptyOrderHistoryIcon } from '#/icons';
import { type OrderFilters, tickedRowCount } from './filter/filters';

const ids = testIds.transactionFlow.transactionFlowLandingScreen.preLoginFlow;

/** The empty state for customers without any orders, with a button to continue. */
export function NoOrders({ label, onPress }: { label: string; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <ErrorView
      icon={<EmptyOrderHistoryIcon {...testID(ids.image)} />}
      title={t('common.no_order_history_title')}
      titleKey={ids.title}
      description={t('common.no_order_history_desc')}
      descriptionKey={ids.des}
      label={label}
      onPress={onPress}
      buttonKey={ids.btn}
    />
  );
}

interface NoOrdersListedProps {
  isSearched: boolean;
  filters: OrderFilters;
  isPendingOnly: boolean;
}

/**
 * Says that there are no orders with the chosen status. If other filters are set too, those may be the reason instead.
 * The list of pending orders never has failed ones.
 */
function emptyStatusText({ statuses, ...others }: OrderFilters, isPendingOnly: boolean): TextKey | undefined {
  const [status, ...further] = statuses;
  if (further.length || tickedRowCount({ ...others, sort: undefined, statuses: [] })) return undefined;
  if (status === 'Processing') return 'transaction.no_in_process_transactions_to_show';
  return status === 'Failed' && !isPendingOnly ? 'transaction.no_failed_transactions_to_show' : undefined;
}

/** Explains why the customer's list is empty. */
export function NoOrdersListed({ isSearched, filters, isPendingOnly }: NoOrdersListedProps) {
  const { t } = useTranslation();
  const statusText = isSearched ? undefined : emptyStatusText(filters, isPendingOnly);
  if (statusText) return <NoResultsView heading={t(statusText)} subHeading="" />;
  if (isSearched || tickedRowCount(filters)) {
    const hint = isSearched
      ? 'transaction.try_searching_other_mutual_fund'
      : 'sip_calendar.please_try_selecting_for_some_other_filter_options';
    return <NoResultsView heading={t('common.no_results_found')} subHeading={t(hint)} />;
  }
  if (isPendingOnly)
    return <NoResultsView heading={t('transaction.no_in_process_transactions_to_show')} subHeading="" />;

  const invest = () => {
    const { setCurrentModule } = useStore.getState();
    setCurrentModule({ module: 'DIY-Order history', pagename: 'PAGE', channel: 'CHANNEL' });
    pushOnce('diy_journey', { screen: 'filter' });
  };
  return <NoOrders label={t('dashbaord.start_investing')} onPress={invest} />;
}
