import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { BottomModalWithDualButton } from '#/components/global/BottomModal';
import { Box } from '#/components/global/Box';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { trackButtonClickEvent, useGetAnalyticsData } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { cacheService, localAuthKeys } from '#/core/cache';
import { after } from '#/core/clock';
import { appUserStatusStages, GLOBAL_TIMEOUT } from '#/core/constants';
import { navigate } from '#/core/navigation';
import { accountIdNotFound, getAccountID } from '#/core/portfolio';
import { useStore } from '#/core/store';
import { useDataLoadRetryToast } from '#/core/useDataLoadRetryToast';
import { LuminaraGreetingModal } from '#/features/onboarding/LuminaraGreetingModal';
import { resumeOnboarding } from '#/features/onboarding/resumeOnboarding';
import { openDiverudiraz } from '#/features/passbook/openDiverudiraz';
import {
  useFetchBankBalance,
  useGetChildren,
  useGetFamilyDashboardHoldings,
} from '#/features/reporting/queries';
import type { DashboardTmv } from '#/features/reporting/types';
import { initialOf } from '../InitialsBadge';
import { DASHBOARD_PAGES } from '../pages';
import { BankBalance } from './BankBalance';
import { BirthdayGreetingModal } from './BirthdayGreetingModal';
import { DashboardHeaderBar } from './DashboardHeaderBar';
import { FamilyWealth } from './FamilyWealth';
import { isBirthdayToday } from './greeting';
import { HoldingTypeScrollView } from './HoldingTypeScrollView';
import { KYCUpdateWidget } from './KYCUpdateWidget';
import { OnboardingWidget } from './OnboardingWidget';
import { TotalMarketValueView } from './TotalMarketValueView';
import { UpdateNomineeDetialsWidget } from './UpdateNomineeDetialsWidget';
import { useAmountVisibility } from './useAmountVisibility';

const ids = testIds.dashboardFlow;
const { cta, actions, channel, pages } = analyticsKeys;

/** The dashboard above its tabs: greeting, totals, bank balance, and cards that ask for something to be done. */
export function ScrollHeader({ dashboardTmv }: { dashboardTmv?: DashboardTmv }) {
  const user = useStore(state => state.user);
  const globalOptionData = useStore(state => state.globalOptionData);
  const accountId = getAccountID(user);
  const adobeObj = useGetAnalyticsData();
  const { isAmountVisible, toggleIsAmountVisible } = useAmountVisibility();
  const [isCampaignGreetingOpen, setIsCampaignGreetingOpen] = useState(false);
  const balance = useFetchBankBalance(accountId);

  const handleClickEvent = (linkName: string, linkType: string) => {
    const page = DASHBOARD_PAGES[useStore.getState().currentDashboardTabIndex];
    trackButtonClickEvent(page, linkName, linkType, { channel: channel.Dashboard, adobeObj });
  };
  const openKelvane = () => {
    handleClickEvent(cta.kv_all_bank_accounts, actions.CTA);
    openDiverudiraz();
  };
  const resume = () => {
    handleClickEvent(cta.Resume_Onboarding, actions.CTA);
    resumeOnboarding();
  };

  const registered = globalOptionData?.APPUSERSTATUS?.userRegistered?.value;
  const isOnboarding = Boolean(user?.id && registered && user.appUserStatus !== registered);

  return (
    <>
      <LinearGradient
        colors={[colors.darkSkyBlueBg, colors.darkBlueBg]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
      >
        <DashboardHeaderBar
          shortName={user?.shortName}
          fetchGlobalOption={globalOptionData}
          displayLuminaraGreeting={() => setIsCampaignGreetingOpen(true)}
        />
        {dashboardTmv ? (
          <Totals {...{ dashboardTmv, isAmountVisible, toggleIsAmountVisible }} />
        ) : (
          <ActivityIndicator color={colors.whiteText} style={styles.totals} />
        )}
      </LinearGradient>
      <BankBalance
        isLoading={balance.isLoading}
        bankData={balance.fetchBankBalanceData}
        refetchBankBalance={balance.refetch}
        {...{ isAmountVisible, handleClickEvent, openKelvane }}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.widgets}
        contentContainerStyle={styles.row}
      >
        <Family {...{ isAmountVisible, handleClickEvent }} />
        {!user?.isNomineeUpdated && <UpdateNomineeDetialsWidget accountId={accountId} />}
        <KYCUpdateWidget
          user={user}
          fetchGlobalOption={globalOptionData}
          btnStyle={styles.kyc}
          trackingPageName={pages.Dashboard_Overview}
        />
        {isOnboarding && (
          <OnboardingWidget
            onWidgetClick={resume}
            onboardingProgress={appUserStatusStages[user?.appUserStatus ?? 0] ?? 0}
          />
        )}
      </ScrollView>
      {isOnboarding && <ResumeSheet onResume={resume} />}
      <BirthdayGreeting birthDate={user?.investorDetails?.birthDate} />
      <LuminaraGreetingModal
        visible={isCampaignGreetingOpen}
        onClose={() => {
          setIsCampaignGreetingOpen(false);
          navigate('landing', { screen: 'home' });
        }}
      />
    </>
  );
}

interface TotalsProps {
  dashboardTmv: DashboardTmv;
  isAmountVisible: boolean;
  toggleIsAmountVisible: () => void;
}

function Totals({ dashboardTmv, isAmountVisible, toggleIsAmountVisible }: TotalsProps) {
  const { totalTMV, profitMF, percentageProfitLossMF, totalDeposit, totalDemat } = dashboardTmv.data ?? {};
  return (
    <Box style={styles.totals}>
      <TotalMarketValueView
        {...{ isAmountVisible, toggleIsAmountVisible }}
        totalCurrentValue={Number(totalTMV ?? 0)}
        profit={profitMF}
        percentageProfitLoss={percentageProfitLossMF}
        isMfHoldingAvailable={!(Number(totalDeposit) > 0 || Number(totalDemat) > 0)}
      />
      <HoldingTypeScrollView {...{ dashboardTmv, isAmountVisible }} />
    </Box>
  );
}

interface FamilyProps {
  isAmountVisible: boolean;
  handleClickEvent: (linkName: string, linkType: string) => void;
}

function Family(props: FamilyProps) {
  const user = useStore(state => state.user);
  const accountId = getAccountID(user);
  const holdings = useGetFamilyDashboardHoldings(user?.id, accountId);
  const members = useGetChildren(user?.id);
  useDataLoadRetryToast(members.isError, members.refetch);
  useDataLoadRetryToast(holdings.isError && accountId !== accountIdNotFound, holdings.refetch);
  return (
    <FamilyWealth
      {...props}
      // Without an answer nobody can say that there is no family.
      isLoading={!members.children || holdings.isLoading}
      value={holdings.familyHoldingsData?.calculatedHoldings?.[0]?.data[0]?.totalCurrentValue}
      childrenInitials={(members.children?.families ?? []).map(({ childAppUser }) =>
        initialOf(childAppUser?.name),
      )}
    />
  );
}

/** Reminds a customer once, while the app runs, that their account isn't open yet. */
function ResumeSheet({ onResume }: { onResume: () => void }) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const hasBeenShown = useStore(state => state.isVisibleResumeOnboarding);
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (!isFocused || hasBeenShown) return;
    return after(GLOBAL_TIMEOUT, () => {
      setIsOpen(true);
      useStore.getState().setVisibleResumeOnboarding(true);
    });
  }, [isFocused, hasBeenShown]);
  const close = () => setIsOpen(false);
  return (
    <BottomModalWithDualButton
      isVisible={isOpen}
      onClose={close}
      title={t('dashboard.resume_onboarding_title')}
      description={t('dashboard.resume_onboarding_description')}
      leftButtonLabel={t('dashboard.do_it_later')}
      leftButtonKey={ids.dashboard_resume_onboarding_modal_do_it_later_btn}
      onPressLeftButton={close}
      rightButtonLabel={t('dashboard.resume_onboarding')}
      rightButtonKey={ids.dashboard_resume_onboarding_modal_resume_onboarding_btn}
      onPressRightButton={() => {
        close();
        onResume();
      }}
    />
  );
}

/** Once on the day, at the first visit to the dashboard. */
function BirthdayGreeting({ birthDate }: { birthDate?: string }) {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    const isBirthday = isBirthdayToday(birthDate);
    cacheService.get<boolean>(localAuthKeys.isBirthdayGreetingShown).then(isShown => {
      if (isBirthday && !isShown) setIsOpen(true);
      if (isBirthday !== Boolean(isShown))
        cacheService.set(localAuthKeys.isBirthdayGreetingShown, isBirthday);
    });
  }, []);
  return <BirthdayGreetingModal visible={isOpen} onClose={() => setIsOpen(false)} />;
}

const styles = StyleSheet.create({
  totals: { minHeight: scale(232) },
  widgets: { flexGrow: 0, backgroundColor: colors.mainBackground },
  row: {
    flexGrow: 1,
    padding: spacing.spacing20,
    paddingBottom: spacing.spacing12,
    gap: scale(12),
    alignItems: 'stretch',
  },
  kyc: { marginHorizontal: 0, marginVertical: 0 },
});
