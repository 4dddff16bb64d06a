import { StackActions, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { HeaderWithGradientBG } from '#/components/global/bars/HeaderWithGradientBG';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { ChipListRow } from '#/components/global/lists/ChipListRow';
import { LazyMount } from '#/components/global/sheets/LazyMount';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { cardFrame } from '#/components/global/theme/commonStyles';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { sleep } from '#/core/clock';
import { GOAL_UNMAPPED } from '#/core/constants';
import { useAsyncLock } from '#/core/hooks/useAsyncLock';
import { goBack, useNavigationType, useParams } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { TransactionsModal } from '#/features/holdings/TransactionsModal';
import { changePlan, type PlanChange } from './changePlan';
import { PauseSipModal } from './PauseSipModal';
import { PlanCard } from './PlanCard';
import { ResumeSipModal } from './ResumeSipModal';
import { type PlanSheet, SipTransactionsCard } from './SipTransactionsCard';
import { StopSipModal } from './StopSipModal';

const ids = testIds.sipCalendar;

/** By then the bank's lists usually show the change. */
const RETURN_DELAY = 7000;

/** The page of one plan, with its progress and buttons to change it. */
export function SipDetails() {
  const { t } = useTranslation();
  const navigation = useNavigationType();
  const { key } = useRoute();
  const { plan } = useParams<'sip_calendar', 'sip_details'>();
  usePageLoad(analyticsKeys.pages.Systematic_Calender_Detail_Page);
  const [sheet, setSheet] = useState<PlanSheet>();
  const goalIcon = useStore(
    state => state.goalLogoData?.find(({ category }) => category === plan.goalName)?.id,
  );
  const currentTxnType = plan.typeLabel || t('common.sip');

  const leave = () => {
    useStore.getState().setIsReloadSIPCalendar(false);
    goBack();
  };
  const [change, isChanging] = useAsyncLock(async (newState: PlanChange) => {
    await Promise.all([changePlan(plan, newState), sleep(RETURN_DELAY)]);
    setSheet(undefined);
    // Closes this page even if a notification has opened another one above it. Otherwise the customer would come back
    // to the plan's old state.
    const isOpen = navigation.getState()?.routes.at(-1)?.key === key;
    if (isOpen) navigation.dispatch(StackActions.popTo('my_sip_list'));
  });
  const close = () => setSheet(undefined);
  const [scrollY] = useState(() => new Animated.Value(0));
  const sheetProps = { plan, currentTxnType, isChanging, onClose: close, onChange: change };
  return (
    <ScreenFrame
      scrollY={scrollY}
      header={
        <HeaderWithGradientBG
          title={t('sip_calendar.sip_details', { currentTxnType })}
          onBackPress={leave}
          isDoubleHeight
          scrollY={scrollY}
        />
      }
      contentStyle={{ gap: spacing.spacing20 }}
    >
      <PlanCard plan={plan} />
      {plan.goalName && plan.goalName !== GOAL_UNMAPPED && (
        <Box style={styles.goal}>
          <Text variant="text14SB" color="primaryText" {...testID(ids.sip_details_mapped_nestoras)}>
            {t('sip_calendar.mapped_nestoras')}
          </Text>
          <ChipListRow
            arrData={[plan.goalName]}
            iconData={[goalIcon]}
            iconSize={16}
            labelTestId={ids.sip_details_goal_name}
          />
        </Box>
      )}
      <Box>
        <Text variant="text16SB" color="primaryText" {...testID(ids.sip_details_quick_actions_label)}>
          {t('sell.quick_actions')}
        </Text>
        <SipTransactionsCard plan={plan} onOpen={setSheet} />
      </Box>
      <LazyMount isOpen={Boolean(sheet)}>
        {() => (
          <>
            <TransactionsModal
              isVisible={sheet === 'transactions'}
              onClose={close}
              systematicMethodId={plan.systematicMethodId}
            />
            <ResumeSipModal isVisible={sheet === 'resume'} {...sheetProps} />
            <PauseSipModal isVisible={sheet === 'pause'} {...sheetProps} />
            <StopSipModal isVisible={sheet === 'stop'} {...sheetProps} />
          </>
        )}
      </LazyMount>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  goal: { ...cardFrame, gap: spacing.spacing12, padding: spacing.spacing16 },
});
