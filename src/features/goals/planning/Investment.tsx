import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Gate } from '#/components/global/notices/Gate';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { RedirectingBox } from '#/components/global/notices/RedirectingBox';
import { ScreenFrame } from '#/components/global/ScreenFrame';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { flowGoalPlanning, HYPHEN_PLACEHOLDER, NEW_TO_BANK, saving_account_url } from '#/core/constants';
import { momentDate } from '#/core/dates';
import { shorthandFormatter } from '#/core/money';
import { goHome, navigate, useParams } from '#/core/navigation';
import { openLink } from '#/core/openLink';
import { useStore } from '#/core/store';
import { GoalCartHeader } from '#/features/cart/GoalCartHeader';
import { updateGuestRecord } from '#/features/preLogin/guestRecord';
import { type Amounts, getTenureId } from '../goalMath';
import { AmountChoice } from './AmountChoice';
import { ChooseRiskProfile } from './ChooseRiskProfile';
import { ConsentCheckBox } from './ConsentCheckBox';
import { requestOf, tenureOf } from './goalDraft';
import { investedOf, isInvestable } from './investedAmounts';
import { ProfileRow } from './ProfileRow';
import { ProjectionBanner } from './ProjectionBanner';
import { useSipLumpsum } from './queries';
import { useProfilePrompt } from './useProfilePrompt';

const ids = testIds.goalPlanningFlow;
const { pages, cta, actions } = analyticsKeys;

/** How much is invested for a goal, each month or at once. */
export function Investment() {
  const { t } = useTranslation();
  const plan = useParams<'goal_planning', 'investment'>();
  const { goal_amount = 0, target_months = 0, goal_name = '', goal_type = 0, goal_cat_id = 0 } = plan;
  const { handlePageLoadEvent, handleClickEvent } = useHandleAdobeEvents(pages.Nestora_Set_Investment_Option);
  const { profile, isPrompting, endPrompt } = useProfilePrompt({ isRepeated: true });
  const { recommendation, load } = useSipLumpsum(profile?.id, target_months, goal_amount);
  const [chosen, setChosen] = useState({ sip: true, lumpsum: false });
  /** What was typed goes when another profile recommends other amounts. */
  const [typed, setTyped] = useState<Partial<Amounts> & { profileId?: number }>({});
  const [isEdited, setIsEdited] = useState(false);
  const [hasConsented, setHasConsented] = useState(false);
  const [isRedirecting, setIsRedirecting] = useState(false);
  useEffect(() => {
    handlePageLoadEvent();
    forgetGuestPlan();
  }, []);

  const edits = typed.profileId === profile?.id ? typed : {};
  const amounts = {
    sip: edits.sip ?? Math.trunc(recommendation?.monthlySIPNeeded ?? 0),
    lumpsum: edits.lumpsum ?? Math.trunc(recommendation?.lumpsumNeeded ?? 0),
  };
  const invested = investedOf(amounts, chosen);

  const edit = (change: Partial<Amounts>) => {
    setIsEdited(true);
    setTyped({ ...edits, ...change, profileId: profile?.id });
  };
  const toggle = (kind: keyof Amounts, name: string) => {
    if (!chosen[kind]) handleClickEvent(name);
    setChosen({ ...chosen, [kind]: !chosen[kind] });
  };
  const reset = () => {
    setTyped({});
    setChosen({ sip: true, lumpsum: false });
  };

  const goToRiskProfile = () => {
    endPrompt();
    navigate('risk_profile', {
      screen: 'select_risk_profile',
      params: { riskProfileName: profile?.name },
    });
  };
  const skipProfile = () => {
    endPrompt();
    goHome();
  };

  const goOn = () => {
    const { user, setAddDateAndId } = useStore.getState();
    setAddDateAndId([]);
    handleClickEvent(cta.Continue);
    if (user?.appUserStatus === NEW_TO_BANK) return setIsRedirecting(true);
    navigate('goal_planning', {
      screen: 'review_investment_basket',
      params: {
        ...plan,
        risk_profile_id: profile?.id,
        tenure_id: getTenureId(target_months),
        goal_data: plan.newGoalData,
        new_goal_param: {
          ...requestOf({ name: goal_name, tenure: tenureOf(target_months) }, goal_amount),
          ...(plan.newGoalData?.endDate && { endDate: momentDate(plan.newGoalData.endDate).toISOString() }),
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
  const isWaiting = profile ? !recommendation && !load.isFailing : !isPrompting;
  return (
    <ScreenFrame
      bar={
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
      foot={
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
              onPress={goOn}
            />
          </>
        )
      }
    >
      {isWaiting ? (
        <PageLoader />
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
              <Text accessibilityRole="header" variant="text16SB" color="primaryText">
                {t('goal.investment_detail')}
              </Text>
              <ClickableText
                variant="text14SB"
                color={isEdited ? 'primaryColor' : 'greyText'}
                disabled={!isEdited}
                testIdkey={ids.goal_set_invest_options_reset_text}
                onPress={reset}
              >
                {t('goal.reset')}
              </ClickableText>
            </Box>
            <Text variant="text12" color="greyText" {...testID(ids.goal_set_invest_options_sip_lumpsum_text)}>
              {t('goal.recommeded_sip_lumpsum_amt', {
                sipAmount: inShort(recommendation?.monthlySIPNeeded),
                lumpsumAmount: inShort(recommendation?.lumpsumNeeded),
              })}
            </Text>
            <AmountChoice
              kind="sip"
              amount={amounts.sip}
              isChosen={chosen.sip}
              onToggle={() => toggle('sip', cta.Monthly_SIP)}
              onChange={sip => edit({ sip })}
              isPatient={!recommendation}
              checkboxKey={ids.goal_set_invest_options_sip}
              inputKey={ids.goal_set_invest_options_sip_amount_input}
            />
            <AmountChoice
              kind="lumpsum"
              amount={amounts.lumpsum}
              isChosen={chosen.lumpsum}
              onToggle={() => toggle('lumpsum', 'Lump sum')}
              onChange={lumpsum => edit({ lumpsum })}
              isPatient={!recommendation}
              checkboxKey={ids.goal_set_invest_options_lumpsum}
              inputKey={ids.goal_set_invest_options_sip_lumpsum_amount}
            />
          </Box>
          {profile && (
            <Gate isSmall loads={[load]} data={recommendation}>
              {growth => (
                <ProjectionBanner
                  growth={growth}
                  invested={invested}
                  target={goal_amount}
                  months={target_months}
                />
              )}
            </Gate>
          )}
        </>
      )}
      <RedirectingBox
        isNTB
        isVisible={isRedirecting}
        onClose={() => {
          setIsRedirecting(false);
          openLink(saving_account_url);
        }}
      />
      <ChooseRiskProfile isVisible={isPrompting} goToRiskProfile={goToRiskProfile} skipNow={skipProfile} />
    </ScreenFrame>
  );
}

/** A guest who sets the amounts anew gives up the plan that they kept; one who is signing up needs it still. */
function forgetGuestPlan() {
  const { user, preLoginGoal, preLoginModel } = useStore.getState();
  if (user || preLoginGoal || preLoginModel) return;
  updateGuestRecord(choices => ({ ...choices, goalPlanning: {} })).catch(() => {});
}

const styles = StyleSheet.create({
  content: { gap: spacing.spacing16 },
  card: { gap: spacing.spacing20 },
});
