import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { updateGuestRecord } from '#/bank/guest/guestRecord';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { SavingsAccountRedirect } from '#/components/global/sheets/SavingsAccountRedirect';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { flowGoalPlanning, HYPHEN_PLACEHOLDER, NEW_TO_BANK } from '#/core/constants';
import { isoStringOf } from '#/core/dates/dates';
import { useHasBeen } from '#/core/hooks/useHasBeen';
import { shorthandFormatter } from '#/core/money/money';
import { goHome, navigate, pushOnce, useParams } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { GoalCartHeader } from '#/features/cart/GoalCartHeader';
import { type Amounts, getTenureId } from '../goalMath';
import { AmountChoice } from './AmountChoice';
import { ChooseRiskProfile } from './ChooseRiskProfile';
import { ConsentCheckBox } from './ConsentCheckBox';
import { requestOf, tenureOf } from './goalDraft';
import { investedOf, isInvestable } from './investedAmounts';
import { ProfileRow } from './ProfileRow';
import { ProjectionBanner } from './ProjectionBanner';
import { useProfilePrompt } from './useProfilePrompt';
import { useRecommendedAmounts } from './useRecommendedAmounts';

const ids = testIds.goalPlanningFlow;
const { pages, cta, actions } = analyticsKeys;

/** The form for the amounts to invest in a goal, monthly or once. */
export function Investment() {
  const { t } = useTranslation();
  const plan = useParams<'goal_planning', 'investment'>();
  const { goal_amount = 0, target_months = 0, goal_name = '', goal_type = 0, goal_cat_id = 0 } = plan;
  const { handleClickEvent } = usePageLoad(pages.Nestora_Set_Investment_Option);
  const { profile, load: profileLoad, isPrompting, endPrompt } = useProfilePrompt({ isRepeated: true });
  const investment = useRecommendedAmounts(profile?.id, target_months, goal_amount);
  const { recommendation, load, amounts, chosen, isEdited, edit } = investment;
  const [hasConsented, setHasConsented] = useState(false);
  const [isRedirecting, setIsRedirecting] = useState(false);
  useEffect(clearGuestPlan, []);

  const invested = investedOf(amounts, chosen);

  const toggle = (kind: keyof Amounts, name: string) => {
    if (!chosen[kind]) handleClickEvent(name);
    investment.toggle(kind);
  };

  const goToRiskProfile = () => {
    endPrompt();
    pushOnce('risk_profile', {
      screen: 'select_risk_profile',
      params: { riskProfileName: profile?.name },
    });
  };
  const skipProfile = () => {
    endPrompt();
    goHome();
  };

  const proceed = () => {
    const { user, setAddDateAndId } = useStore.getState();
    setAddDateAndId([]);
    handleClickEvent(cta.Continue);
    if (user?.appUserStatus === NEW_TO_BANK) return setIsRedirecting(true);
    pushOnce('goal_planning', {
      screen: 'review_investment_basket',
      params: {
        ...plan,
        risk_profile_id: profile?.id,
        tenure_id: getTenureId(target_months),
        goal_data: plan.newGoalData,
        new_goal_param: {
          ...requestOf({ name: goal_name, tenure: tenureOf(target_months) }, goal_amount),
          ...(plan.newGoalData?.endDate && { endDate: isoStringOf(plan.newGoalData.endDate) }),
          goalCategoryId: goal_cat_id,
          type: goal_type,
        },
        flowName: flowGoalPlanning,
        sip_amount: invested.sip,
        lumpsum_amount: invested.lumpsum,
      },
    });
  };

  const inShort = (amount?: number) => (amount ? `₹${shorthandFormatter(amount)}` : HYPHEN_PLACEHOLDER);
  const isReady = useHasBeen(Boolean(recommendation) || load.isFailing, profile?.id);
  const isWaiting = profile ? !isReady : !isPrompting;
  return (
    <ScreenFrame
      screenKey={ids.goal_set_investment_options_screen_title}
      header={
        <GoalCartHeader
          type="set_investment"
          selectedGoal={{
            ...plan.selectedGoal,
            goalName: goal_name,
            targetAmount: goal_amount,
            tenureInMonth: target_months,
          }}
          onBackPress={() => navigate('goal_planning', { screen: 'nestora_created', params: plan })}
        />
      }
      contentStyle={styles.content}
      footer={
        !isWaiting && (
          <>
            <ConsentCheckBox
              isChecked={hasConsented}
              onToggleCheckBox={() => setHasConsented(!hasConsented)}
            />
            <Button
              size="large"
              label={t('buttonLabel.continue')}
              buttonKey={ids.goal_set_invest_options_continue_button}
              disabled={!hasConsented || !isInvestable(amounts, chosen)}
              onPress={proceed}
            />
          </>
        )
      }
    >
      {isWaiting ? (
        <QueryGate queries={[profileLoad]} />
      ) : (
        <>
          <ProfileRow
            name={profile?.name}
            onPress={() => {
              handleClickEvent(cta.Review, actions.HyperLink);
              goToRiskProfile();
            }}
          />
          <Box style={styles.card}>
            <Box flexDirection="row" justifyContent="space-between" alignItems="center">
              <Text
                accessibilityRole="header"
                variant="text16SB"
                color="primaryText"
                {...testID(ids.goal_set_invest_options_Investments_text)}
              >
                {t('goal.investment_detail')}
              </Text>
              <ClickableText
                variant="text14SB"
                color="primaryColor"
                disabled={!isEdited}
                testIdkey={ids.goal_set_invest_options_reset_text}
                onPress={investment.reset}
              >
                {t('goal.reset')}
              </ClickableText>
            </Box>
            {recommendation && (
              <Text
                variant="text12"
                color="greyText"
                {...testID(ids.goal_set_invest_options_sip_lumpsum_text)}
              >
                {t('goal.recommeded_sip_lumpsum_amt', {
                  sipAmount: inShort(recommendation.monthlySIPNeeded),
                  lumpsumAmount: inShort(recommendation.lumpsumNeeded),
                })}
              </Text>
            )}
            <AmountChoice
              kind="sip"
              amount={amounts.sip}
              isChosen={chosen.sip}
              onToggle={() => toggle('sip', cta.Monthly_SIP)}
              onChange={sip => edit({ sip })}
              hidesInitialError={!recommendation}
              checkboxKey={ids.goal_set_invest_options_sip}
              wrapperKey={ids.goal_input_sip_wrapper}
              inputKey={ids.goal_set_invest_options_sip_amount_input}
            />
            <AmountChoice
              kind="lumpsum"
              amount={amounts.lumpsum}
              isChosen={chosen.lumpsum}
              onToggle={() => toggle('lumpsum', 'Lump sum')}
              onChange={lumpsum => edit({ lumpsum })}
              hidesInitialError={!recommendation}
              checkboxKey={ids.goal_set_invest_options_lumpsum}
              wrapperKey={ids.goal_input_lumpsum_wrapper}
              inputKey={ids.goal_set_invest_options_sip_lumpsum_amount}
            />
          </Box>
          {profile && (
            <QueryGate isSmall queries={[load]} data={recommendation}>
              {growth => (
                <ProjectionBanner
                  growth={growth}
                  invested={invested}
                  target={goal_amount}
                  months={target_months}
                />
              )}
            </QueryGate>
          )}
        </>
      )}
      <SavingsAccountRedirect isVisible={isRedirecting} onClose={() => setIsRedirecting(false)} />
      <ChooseRiskProfile isVisible={isPrompting} goToRiskProfile={goToRiskProfile} skipNow={skipProfile} />
    </ScreenFrame>
  );
}

/** Removes the plan that a guest had saved, since they now choose new amounts. It stays while they are signing up. */
function clearGuestPlan() {
  const { user, preLoginGoal, preLoginModel } = useStore.getState();
  if (user || preLoginGoal || preLoginModel) return;
  updateGuestRecord(choices => ({ ...choices, goalPlanning: {} })).catch(() => {});
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing16 },
  card: { gap: spacing.spacing20 },
});
