import type { ViewProps } from 'react-native';
import { useStore } from '#/core/store';
import {
  AccountVerifiedArt,
  BirthdayArt,
  ConsolidateArt,
  InvestmentProfileArt,
  KycPendingArt,
  NewAccountArt,
  NewFundArt,
  OnboardingFormArt,
} from '#/icons';
import { HomeCard } from './HomeCard';

/** For customers whom the bank doesn't know yet. */
export const NTBOnboardingPendingSvg = (props: ViewProps) => (
  <HomeCard
    Drawing={NewAccountArt}
    drawingHeight={164}
    heights={[165, 195]}
    heading="dashboard.open_account_instantly"
    text="dashboard.complete_onboarding_start_investing"
    button="dashboard.complete_now"
    {...props}
  />
);

/** For customers of the bank who have started to open an investment account. */
export const ETBOnboardingPendingSvg = (props: ViewProps) => (
  <HomeCard
    Drawing={OnboardingFormArt}
    drawingHeight={164}
    heights={[165, 195]}
    heading="dashboard.complete_your_account_opening"
    inEnglish={{ heading: 'Get Investment Ready' }}
    text="dashboard.complete_onboarding_start_investing"
    button="dashboard.complete_now"
    {...props}
  />
);

/** For customers whose account only lacks the KYC. */
export const MFKYCPendingSvg = (props: ViewProps) => (
  <HomeCard
    Drawing={KycPendingArt}
    drawingHeight={179}
    heights={[180, 210]}
    heading="auth.mutual_kyc_pending"
    text="dashboard.complete_onboarding_start_investing"
    button="dashboard.complete_now"
    {...props}
  />
);

export const MFKYCVerifiedSvg = (props: ViewProps) => (
  <HomeCard
    Drawing={AccountVerifiedArt}
    drawingHeight={157}
    heights={[158, 185]}
    heading="home.account_is_verified"
    text="home.start_investing_on_goals"
    button="common.okay_got_it"
    {...props}
  />
);

export const SetRiskProfileCardSvg = (props: ViewProps) => (
  <HomeCard
    Drawing={InvestmentProfileArt}
    drawingHeight={164}
    heights={[165, 195]}
    heading="common.set_risk_profile"
    text="home.risk_profile_content"
    button="dashboard.complete_now"
    {...props}
  />
);

/** Invites people to import holdings from elsewhere. */
export const CasBanner = (props: ViewProps) => (
  <HomeCard
    Drawing={ConsolidateArt}
    drawingHeight={241}
    heights={[242, 285]}
    heading="home.consolidate_your_investments"
    text="home.no_cas_sub_header"
    button="home.consolidate"
    textWidth="59%"
    {...props}
  />
);

export const NFOBanner = (props: ViewProps) => (
  <HomeCard
    isStrip
    Drawing={NewFundArt}
    drawingHeight={88}
    heights={[88, 105]}
    heading="diy.nfo"
    inEnglish={{ heading: 'New Fund Offering (NFO)', text: 'Invest in new mutual fund ideas' }}
    button="common.explore_btn"
    {...props}
  />
);

export function BirthdayBanner(props: ViewProps) {
  const name = useStore(state => state.user?.shortName);
  return (
    <HomeCard
      Drawing={BirthdayArt}
      drawingHeight={120}
      heights={[121, 142]}
      heading="dashboard.happy_birthday"
      name={name}
      text="dashboard.birthday_wish"
      color="whiteText"
      {...props}
    />
  );
}
