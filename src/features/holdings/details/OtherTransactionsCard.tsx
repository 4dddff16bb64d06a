import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { ListRow } from '#/components/global/lists/ListRow';
import { Spinner } from '#/components/global/notices/Spinner';
import { testIds } from '#/components/global/testIds';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { NomineeListIcon, StpIcon, SwitchIcon, SwpIcon, TransactionsIcon } from '#/icons';
import type { possibleOrders } from './possibleOrders';

const { cta, pages } = analyticsKeys;
const prefix = testIds.sipCalendar.my_sip_list_detail_quick_actions_common;

const ACTIONS = [
  {
    action: 'transactions',
    title: 'dashboard.transactions',
    subTitle: 'dashboard.check_transaction_history',
    Icon: TransactionsIcon,
    link: cta.Transactions,
  },
  {
    action: 'nominee',
    title: 'updateNominee.update_nominee',
    subTitle: 'updateNominee.sub_title_update_nominee',
    Icon: NomineeListIcon,
    link: cta.NOMINEE_UPDATE,
  },
  {
    action: 'switch',
    title: 'dashboard.switch',
    subTitle: 'dashboard.switch_sub_text',
    Icon: SwitchIcon,
    link: cta.Switch,
  },
  {
    action: 'stp',
    title: 'dashboard.stp',
    subTitle: 'dashboard.stp_sub_text',
    Icon: StpIcon,
    link: cta.STP,
  },
  {
    action: 'swp',
    title: 'dashboard.swp',
    subTitle: 'dashboard.swp_sub_text',
    Icon: SwpIcon,
    link: cta.SWP,
  },
] as const;

export type QuickAction = (typeof ACTIONS)[number]['action'];

interface OtherTransactionsCardProps {
  isHeldElsewhere: boolean;
  possible?: ReturnType<typeof possibleOrders>;
  /** The order that is about to open. */
  waiting?: string;
  onPress: (action: QuickAction) => void;
}

/** What customers can do with a holding, besides buying and selling. */
export function OtherTransactionsCard({
  isHeldElsewhere,
  possible,
  waiting,
  onPress,
}: OtherTransactionsCardProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Holdings_Scheme_Detail_page);
  const shown = ACTIONS.filter(({ action }) => !isHeldElsewhere || (action !== 'switch' && action !== 'stp'));
  const isDimmed = (action: QuickAction) => {
    if (isHeldElsewhere || action === 'transactions' || action === waiting) return false;
    return !possible?.[action === 'nominee' ? 'takesOrders' : action];
  };
  return shown.map(({ action, title, subTitle, Icon, link }) => (
    <Box key={action} style={isDimmed(action) && styles.dimmed}>
      <ListRow
        icon={action === waiting ? <Spinner size={24} /> : <Icon />}
        title={t(title)}
        subTitle={t(subTitle)}
        titleTestId={`${prefix}${title}`}
        subTitleTestId={`${prefix}${subTitle}`}
        showSeparator={action !== shown.at(-1)?.action}
        onPress={() => {
          handleClickEvent(link);
          onPress(action);
        }}
      />
    </Box>
  ));
}

const styles = StyleSheet.create({ dimmed: { opacity: 0.3 } });
