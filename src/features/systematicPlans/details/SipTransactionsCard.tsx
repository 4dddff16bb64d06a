import { useTranslation } from 'react-i18next';
import { PLAN_TYPES } from '#/bank/plans/planSettings';
import type { SystematicPlan } from '#/bank/plans/types';
import { Box } from '#/components/global/Box';
import { ListRow } from '#/components/global/lists/ListRow';
import FontIcon from '#/components/global/pictures/FontIcon';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { FUND_STATUS_TYPE } from '#/core/constants';
import { pushOnce } from '#/core/navigation/navigation';
import { GoalIcon, TransactionsIcon } from '#/icons';
import { planView } from '../planView';

const { pages, cta } = analyticsKeys;

export type PlanSheet = 'transactions' | 'pause' | 'resume' | 'stop';

interface SipTransactionsCardProps {
  plan: SystematicPlan;
  onOpen: (sheet: PlanSheet) => void;
}

/** The buttons to change a plan. If it has ended, there is only the list of its orders. */
export function SipTransactionsCard({ plan, onOpen }: SipTransactionsCardProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Systematic_Calender_Detail_Page);
  const currentTxnType = plan.typeLabel || t('common.sip');
  const disabled = planView(plan).hasEnded;
  const isActive = plan.status === FUND_STATUS_TYPE.ACTIVE;
  const open = (sheet: PlanSheet, link: string) => () => {
    handleClickEvent(link);
    onOpen(sheet);
  };
  const chooseGoal = () => {
    handleClickEvent(cta.Map_SIP_to_another_Nestora);
    pushOnce('select_goal', { params: { holding: null, goalItem: null, selectedFund: plan } });
  };
  return (
    <Box>
      <ListRow
        icon={<TransactionsIcon />}
        title={t('dashboard.transactions')}
        subTitle={t('dashboard.check_transaction_history')}
        onPress={open('transactions', cta.Transactions)}
      />
      {plan.type === PLAN_TYPES.sip && (
        <ListRow
          icon={<GoalIcon width={24} height={24} />}
          title={t('sip_calendar.map_mf_to_another_goal', { currentTxnType })}
          subTitle={t('sip_calendar.map_one_mf_to_another_goal', { currentTxnType })}
          disabled={disabled}
          onPress={chooseGoal}
        />
      )}
      {!isActive && (
        <ListRow
          icon={<FontIcon name="play-circle" type="light" size={24} />}
          title={t('sip_calendar.resume')}
          subTitle={t('sip_calendar.continue_mf_installments', { currentTxnType })}
          disabled={plan.status !== FUND_STATUS_TYPE.PAUSED}
          onPress={open('resume', cta.Resume)}
        />
      )}
      {/* A plan can't be paused before its first instalment. */}
      {isActive && Boolean(plan.currentInstallmentNo) && (
        <ListRow
          icon={<FontIcon name="pause-circle" type="light" size={24} />}
          title={t('sip_calendar.pause')}
          subTitle={t('sip_calendar.pause_mf_text', { currentTxnType })}
          onPress={open('pause', cta.Pause)}
        />
      )}
      <ListRow
        icon={<FontIcon name="stop-circle" type="light" size={24} />}
        title={t('sip_calendar.stop')}
        subTitle={t('sip_calendar.stop_sub_text')}
        disabled={disabled}
        showSeparator={false}
        onPress={open('stop', cta.Stop)}
      />
    </Box>
  );
}
