import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { NEW_TO_BANK } from '#/core/constants';
import { useStore } from '#/core/store';
import { ETBOnboardingPendingSvg, MFKYCPendingSvg, NTBOnboardingPendingSvg } from './art/cards';
import { TouchableComponent } from './TouchableComponent';

const ids = testIds.homeScreen;

interface ContinueWidgetProps {
  /** The next step is about to open. */
  isLoading: boolean;
  /** Called with true if the investment account still has to be opened. Otherwise only the KYC is missing. */
  onBoarding: (isAccountBeingOpened: boolean) => void;
}

/** Invites customers to continue opening their account. */
export function ContinueWidget({ isLoading, onBoarding }: ContinueWidgetProps) {
  const status = useStore(state => state.user?.appUserStatus);
  const ready = useStore(state => state.globalOptionData?.APPUSERSTATUS?.investmentAccountReady?.value);
  const isReady = ready !== undefined && status === ready;
  return (
    <TouchableComponent
      isLoading={isLoading}
      onPress={() => onBoarding(!isReady)}
      {...testID(ids.continue_creating_card_title)}
    >
      {isReady ? (
        <MFKYCPendingSvg {...testID(ids.home_mf_kyc_pending)} />
      ) : status === NEW_TO_BANK ? (
        <NTBOnboardingPendingSvg {...testID(ids.home_ntb_onboarding_pending)} />
      ) : (
        <ETBOnboardingPendingSvg {...testID(ids.home_etb_onboarding_pending)} />
      )}
    </TouchableComponent>
  );
}
