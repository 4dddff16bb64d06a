import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { exitApp, useBackButton } from '#/components/global/useBackButton';
import { trackButtonClickEvent, useGetAnalyticsData } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { nfoKeys } from '#/core/constants';
import { navigate } from '#/core/navigation';
import { getAccountID } from '#/core/portfolio';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { GoalCategory } from '#/core/types';
import { updateUserData } from '#/core/userData';
import { useToday } from '#/core/useToday';
import { isBirthdayToday } from '#/features/dashboard/header/greeting';
import { KYCUpdateWidget } from '#/features/dashboard/header/KYCUpdateWidget';
import { useFetchNFOData } from '#/features/fund-discovery/queries';
import { useFetchUnclassifiedGoal } from '#/features/goals/queries';
import { kycCompleted } from '#/features/kyc/api';
import { resumeOnboarding } from '#/features/onboarding/resumeOnboarding';
import { AnniversaryGreeting } from './AnniversaryGreeting';
import { BirthdayBanner, MFKYCVerifiedSvg } from './art/cards';
import { BrokingSection } from './BrokingSection';
import { ContinueWidget } from './ContinueWidget';
import { enterModule } from './enterModule';
import { HomeHeader } from './HomeHeader';
import { InvestingWidget } from './InvestingWidget';
import { InvestQuickly } from './InvestQuickly';
import { LifeGoals } from './lifeGoals/LifeGoals';
import { NFOCourselCard } from './NFOCourselCard';
import { RiskProfileCard } from './RiskProfileCard';
import { TouchableComponent } from './TouchableComponent';

const ids = testIds.homeScreen;
const { pages, cta, actions, channel } = analyticsKeys;

const UPCOMING_OFFERS = {
  keyword: '',
  nfoKey: nfoKeys.nfoUpcoming,
  amcIds: [],
  schemeOptions: nfoKeys.defaultNfoSchemeOption,
};

function leaveApp() {
  exitApp();
  return true;
}

/** The Discover tab: what a customer or a guest could do next. */
export function HomeScreen() {
  const { t } = useTranslation();
  const user = useStore(state => state.user);
  const options = useStore(state => state.globalOptionData);
  const riskProfile = useStore(state => state.savedRiskProfile);
  const goalCategories = useStore(state => state.goalLogoData);
  const isBrokingOn = useStore(state => state.isZtrFeatureEnabled);
  const adobeObj = useGetAnalyticsData();
  const today = useToday();
  const isFocused = useIsFocused();
  useBackButton(leaveApp);
  useEffect(() => useStore.getState().setInvestmentRouteData(null), [user?.id]);
  const { fetchNFOData } = useFetchNFOData(UPCOMING_OFFERS);
  // Read here so that the order screens find it at hand.
  useFetchUnclassifiedGoal(getAccountID(user));

  const handleDiscoverButtonEvent = (linkName: string) =>
    trackButtonClickEvent(pages.Discover, linkName, actions.CTA, { channel: channel.Discover, adobeObj });
  const { setCurrentChannel, setCasFlow } = useStore.getState();

  const search = () => {
    handleDiscoverButtonEvent(cta.Search);
    enterModule('DIY');
    setCurrentChannel(channel.Search_Mutual_Funds);
    navigate('diy_journey', { screen: 'filter' });
  };
  const goToRiskProfile = () => {
    handleDiscoverButtonEvent(cta.InvestmentProfile_CompleteNow);
    navigate('risk_profile', { screen: 'select_risk_profile' });
  };
  const acknowledgeKyc = async () => {
    handleDiscoverButtonEvent(cta.YourAccountVerified_OkayGotIt);
    try {
      if (await kycCompleted(user!.id)) await updateUserData();
    } catch (error) {
      showErrorToast(error);
    }
  };
  const onSignUp = (isAccountBeingOpened: boolean) => {
    handleDiscoverButtonEvent(
      isAccountBeingOpened ? cta.GetInvestmentReady_CompleteNow : cta.MFKYCPending_CompleteNow,
    );
    setCasFlow(false);
    resumeOnboarding();
  };
  const goToCreateGoalScreen = (selectedGoal: GoalCategory) => {
    const subGoal = goalCategories?.filter(
      ({ goalType, isDefault }) => goalType === selectedGoal.goalType && !isDefault,
    );
    navigate('goal_planning', { screen: 'create_goal', params: { selectedGoal, subGoal } });
  };
  const goToGoalPlanList = () => {
    handleDiscoverButtonEvent(cta.View_More);
    setCurrentChannel(channel.Goal);
    navigate('goal_planning', { screen: 'goal_plan' });
  };
  const importFromElsewhere = () => {
    setCurrentChannel(channel.CAS_Upload_Screen_CAS);
    handleDiscoverButtonEvent(cta.Consolidate);
  };

  const { kycStatus, isKYCDone, birthDate } = user?.investorDetails ?? {};
  const isKycNews = kycStatus && kycStatus === options?.KYCSTATUS?.done?.value && isKYCDone === false;
  const isOnboarding = user?.id && user.appUserStatus !== options?.APPUSERSTATUS?.userRegistered?.value;
  const lifeGoals = goalCategories?.filter(({ isDefault }) => isDefault) ?? [];

  return (
    <Box flex={1} backgroundColor="mainBackground">
      <HomeHeader onPress={search} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {isBirthdayToday(birthDate, today) && <BirthdayBanner />}
        {riskProfile && !riskProfile.id && <RiskProfileCard goToRiskProfile={goToRiskProfile} />}
        {isKycNews && (
          <TouchableComponent onPress={acknowledgeKyc} {...testID(ids.home_mf_kyc_verified_done)}>
            <MFKYCVerifiedSvg {...testID(ids.home_mf_kyc_verified)} />
          </TouchableComponent>
        )}
        {isOnboarding && <ContinueWidget onBoarding={onSignUp} />}
        {Boolean(fetchNFOData?.totalNfo) && (
          <NFOCourselCard sendBtnEventonCardPress={() => handleDiscoverButtonEvent(cta.NFO)} />
        )}
        <Box>
          {lifeGoals.length > 0 && (
            <LifeGoals
              data={lifeGoals}
              goToCreateGoal={goToCreateGoalScreen}
              goToGoalPlanList={goToGoalPlanList}
              sendBtnEventonCardPress={handleDiscoverButtonEvent}
            />
          )}
          <KYCUpdateWidget
            user={user}
            fetchGlobalOption={options}
            trackingPageName={pages.Discover}
            title="kyc_update_modal_widget.mf_kyc_update_required"
            description="kyc_update_modal_widget.kyc_widget_subtext_discover"
            btnStyle={styles.kyc}
          />
          <InvestQuickly sendBtnEventonCardPress={handleDiscoverButtonEvent} />
        </Box>
        <InvestingWidget sendBtnEventonCardPress={importFromElsewhere} />
        {isBrokingOn && <BrokingSection sendBtnEventonCardPress={handleDiscoverButtonEvent} />}
        <Box style={styles.footer}>
          <Text variant="text12" color="greyText" textAlign="center" {...testID(ids.crafted_start_orvessa)}>
            {t('home.transfer_the_way_you_invest')}
          </Text>
          <Text variant="text10" color="greyText" textAlign="center" {...testID(ids.home_veltra_copy_right)}>
            {t('home.veltra_mutual_fund_distributor')}
          </Text>
        </Box>
      </ScrollView>
      {isFocused && <AnniversaryGreeting />}
    </Box>
  );
}

const styles = StyleSheet.create({
  page: { gap: scale(15), paddingTop: scale(15) },
  kyc: { marginVertical: scale(15) },
  footer: { gap: scale(4), paddingHorizontal: scale(20), paddingBottom: scale(24) },
});
