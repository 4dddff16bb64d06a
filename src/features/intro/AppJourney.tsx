import { useIsFocused } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { Box } from '#/components/global/Box';
import { Header } from '#/components/global/bars/Header';
import { DualVerticalButtons } from '#/components/global/buttons/DualButtons';
import { isCovered } from '#/components/global/sheets/isCovered';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { trackButtonClickEvent, trackPageLoadEvent, useGetAnalyticsData } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { after } from '#/core/clock';
import { navigate } from '#/core/navigation';
import { useStore } from '#/core/store';
import { SignUpHeaderLogo, SlideIcon1, SlideIcon2, SlideIcon3, SlideIcon4, SlideIcon5 } from '#/icons';
import { useWindowSize } from '#/platform/window';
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

/** What a new phone is shown first: five slides, and the ways to an account or into the app as a guest. */
export function AppJourney() {
  const { t } = useTranslation();
  const { width } = useWindowSize();
  const adobeObj = useGetAnalyticsData();
  const isFocused = useIsFocused();
  const [page, setPage] = useState(0);
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const restsAt = useRef(0);

  useEffect(() => {
    trackPageLoadEvent(pages.SplashScreen, { channel: channel.Intro, adobeObj });
  }, []);
  useTurning(setPage);
  // While another screen covers them, the slides can't move: they catch up when they are seen again.
  useEffect(() => {
    if (page !== restsAt.current) pager.current?.scrollTo({ x: page * width });
  }, [page, isFocused]);

  const followSwipe = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isCovered(nativeEvent)) return;
    const place = nativeEvent.contentOffset.x / width;
    const nearest = Math.round(place);
    // The first steps of a turn still look like a rest on the old slide.
    if (nearest === restsAt.current || Math.abs(place - nearest) * width > 1) return;
    restsAt.current = nearest;
    setPage(nearest);
  };

  const leave = (link: string) => {
    trackButtonClickEvent(pages.SplashScreen, link, actions.CTA, {
      channel: channel.Intro,
      linkposition: position.Footer,
      adobeObj,
    });
    const { deepLinkStatus, setDeepLinkStatus } = useStore.getState();
    if (deepLinkStatus) setDeepLinkStatus(null);
  };
  const signUp = () => {
    leave(cta.SignUpLogIn);
    const { Onboarding } = channel;
    useStore.getState().setCurrentModule({ module: Onboarding, pagename: Onboarding, channel: Onboarding });
    navigate('auth', { screen: 'signUp' });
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
        <ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={followSwipe}
          contentContainerStyle={styles.filled}
        >
          {SLIDES.map(({ picture, title, description, ...more }, index) => (
            <View key={title} aria-hidden={index !== page} style={[styles.filled, { width }]}>
              <SliderContainer
                backgroundIcon={picture}
                title={t(title)}
                description={t(description)}
                subtext={'subText' in more ? t(more.subText) : undefined}
              />
            </View>
          ))}
        </ScrollView>
      </Box>
      <Box style={styles.dots}>
        {SLIDES.map(({ title }, index) => (
          <View key={title} style={index === page ? styles.currentDot : styles.dot} />
        ))}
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

/** Turns to the next slide again and again. It counts for itself: a swipe doesn't change which one comes next. */
function useTurning(show: (page: number) => void) {
  useEffect(() => {
    let stop = () => {};
    const turnFrom = (page: number) => {
      stop = after(TURN_AFTER, () => {
        const next = (page + 1) % SLIDES.length;
        show(next);
        turnFrom(next);
      });
    };
    turnFrom(0);
    return () => stop();
  }, []);
}

const dot = (size: number, color: string) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor: color,
});

const styles = StyleSheet.create({
  filled: { height: '100%' },
  dots: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing5,
    height: scale(8),
    marginTop: spacing.spacing30,
  },
  dot: dot(scale(6), colors.greyBackground),
  currentDot: dot(scale(8), colors.error),
});
