import { useEffect } from 'react';
import { LottieAnimation } from '#/components/animation/LottieAnimation';
import { Box } from '#/components/packages/Box';
import { after } from '#/core/clock';
import { useOnMount } from '#/core/hooks/useOnMount';
import { screenEvent } from '../events/events';
import { SafeArea } from '../kit/SafeArea';
import { Navigation } from '../navigation/Navigation';
import { Screens } from '../navigation/Screens';
import { useSdkContext } from '../SdkContext';
import { initiateSSO } from '../session/signOn';
import { setChannel } from '../store/app';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { type ConsentStatusReply, setConsentStatus, setUserMobile } from '../store/user';

/** How long the animation takes. */
const ANIMATION_TIME = 4000;
const BLUE = '#0A1C71';

/** The customer's first screen, which depends on the status of their consents. */
function firstScreen({ anyConsentApproved, accountPending, dataAvailable }: ConsentStatusReply) {
  if (accountPending || (anyConsentApproved && dataAvailable)) return Screens.HOME;
  return anyConsentApproved ? Screens.CONSENT_STATUS : Screens.ONBOARDING;
}

/** Plays the opening animation while the customer is signed on, then opens the first screen. */
export function Splash() {
  const dispatch = useAppDispatch();
  const { userContext } = useSdkContext();
  const { consentStatus, consentApiStatus } = useAppSelector(state => state.user);
  const next = consentStatus && firstScreen(consentStatus);

  useOnMount(() => {
    screenEvent(Screens.SPLASH);
    dispatch(setUserMobile(userContext.mobileNumber ?? ''));
    dispatch(setChannel(userContext.channel ?? ''));
    initiateSSO(userContext);
    // Reset, so that the next visit waits for its own answer.
    return () => void dispatch(setConsentStatus());
  });

  useEffect(() => {
    if (next) return after(ANIMATION_TIME, () => Navigation.resetStack(next));
  }, [next]);

  return (
    <SafeArea
      statusBarColor={BLUE}
      bottomBarColor={BLUE}
      backgroundColor={BLUE}
      apiError={consentApiStatus.error}
      retry={() => initiateSSO(userContext)}
    >
      <Box flex={1} overflow="hidden">
        <LottieAnimation
          document={require('#/assets/animations/passbookOpening.json')}
          loop={false}
          cover
          style={{ flex: 1 }}
        />
      </Box>
    </SafeArea>
  );
}
