import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Header } from '#/components/global/bars/Header';
import { DualVerticalButtons } from '#/components/global/buttons/DualButtons';
import { Slides } from '#/components/global/lists/Slides';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { navigate, pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { SignUpHeaderLogo, SlideIcon1, SlideIcon2, SlideIcon3, SlideIcon4, SlideIcon5 } from '#/icons';
import { SliderContainer } from './SliderContainer';

const { pages, channel, cta, actions, position } = analyticsKeys;

const SLIDES = [
  {
    picture: SlideIcon1,
    title: 'common.splash.slider_one_title',
    description: 'common.splash.slider_one_description',
  },
  {
    picture: SlideIcon2,
    title: 'common.splash.slider_two_title',
    description: 'common.splash.slider_two_description',
    subText: 'common.splash.slider_two_subText',
  },
  {
    picture: SlideIcon3,
    title: 'common.splash.slider_three_title',
    description: 'common.splash.slider_three_description',
  },
  {
    picture: SlideIcon4,
    title: 'common.splash.slider_four_title',
    description: 'common.splash.slider_four_description',
  },
  {
    picture: SlideIcon5,
    title: 'common.splash.slider_five_title',
    description: 'common.splash.slider_five_description',
  },
] as const;

const TURN_AFTER = 3500;

/** The introduction on a new phone: five slides, with buttons to sign up or to continue as a guest. */
export function AppJourney() {
  const { t } = useTranslation();
  const { handleClickEvent } = usePageLoad(pages.SplashScreen, channel.Intro);

  const leave = (link: string) => {
    handleClickEvent(link, actions.CTA, { linkposition: position.Footer });
    const { deepLinkStatus, setDeepLinkStatus } = useStore.getState();
    if (deepLinkStatus) setDeepLinkStatus(null);
  };
  const signUp = () => {
    leave(cta.SignUpLogIn);
    const { Onboarding } = channel;
    useStore.getState().setCurrentModule({ module: Onboarding, pagename: Onboarding, channel: Onboarding });
    pushOnce('auth', { screen: 'signUp' });
  };
  const explore = () => {
    leave(cta.JustExploreTheApp);
    navigate('landing', { screen: 'home' });
  };

  return (
    <Box flex={1} backgroundColor="mainBackground">
      <Header />
      <Box flex={1} alignItems="center" justifyContent="center">
        <SignUpHeaderLogo />
      </Box>
      <Box flex={9}>
        <Slides
          turnAfter={TURN_AFTER}
          style={styles.slides}
          pages={SLIDES.map(({ picture, title, description, ...more }) => (
            <SliderContainer
              key={title}
              backgroundIcon={picture}
              title={t(title)}
              description={t(description)}
              subtext={'subText' in more ? t(more.subText) : undefined}
            />
          ))}
        />
      </Box>
      <DualVerticalButtons
        topButtonLabel={t('splash.login')}
        onPressTopButton={signUp}
        bottomButtonLabel={t('splash.skip_to_home')}
        onPressBottomButton={explore}
        bottomButtonType="outlined"
        addBottomSpacing
      />
    </Box>
  );
}

const styles = StyleSheet.create({ slides: { marginBottom: spacing.spacing30 } });
