import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Easing, Pressable, StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { SafeArea } from '#/components/global/layout/SafeArea';
import FontIcon from '#/components/global/pictures/FontIcon';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { LiveRegion } from '#/components/LiveRegion';
import { ScreenStatusBar } from '#/components/ScreenStatusBar';
import { goBack, navigate, useOnNavigationFocus } from '#/core/navigation/navigation';
import { BlueBalance, BlueFilter, BlueStar, ForwardArrowIcon } from '#/icons';
import { useIsAutoplayDisabled } from '#/platform/useIsAutoplayDisabled';

const SLIDES = [
  { Picture: BlueStar, title: 'goal.expert_suggestions', text: 'goal.a_wish_without_plan' },
  {
    Picture: BlueFilter,
    title: 'goal.flexible_yet_disciplined',
    text: 'goal.plenvia_suggest_model_portfolio_for_nestora',
  },
  { Picture: BlueBalance, title: 'goal.effective_outcomes', text: 'goal.review_and_rebalance' },
] as const;

const SLIDE_DURATION = 5000;

const close = () => navigate('goal_planning', { screen: 'goal_plan' });

/**
 * Three slides on the benefits of goals. They advance by themselves, unless the phone is set to reduced motion. A long
 * press pauses them.
 */
export function NestoraBenefits() {
  const { t } = useTranslation();
  const isAutoplayDisabled = useIsAutoplayDisabled();
  const [slide, setSlide] = useState(0);
  const [progress] = useState(() => new Animated.Value(0));
  const { Picture, title, text } = SLIDES[slide];

  const showSlide = (next: number) => (next in SLIDES ? setSlide(next) : close());
  const run = () => {
    if (isAutoplayDisabled) return progress.setValue(1);
    Animated.timing(progress, {
      toValue: 1,
      duration: SLIDE_DURATION,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start(({ finished }) => {
      if (finished) showSlide(slide + 1);
    });
  };
  const stop = () => progress.stopAnimation();
  // Only after a long press: a phone reports the end of a short one late, when the next slide is already moving.
  const isPaused = useRef(false);
  const pause = () => {
    isPaused.current = true;
    stop();
  };
  const resume = () => {
    if (isPaused.current) run();
    isPaused.current = false;
  };

  useOnNavigationFocus(
    () => {
      progress.setValue(0);
      run();
      return stop;
    },
    slide,
    isAutoplayDisabled,
  );

  return (
    <LinearGradient
      colors={[colors.darkSkyBlueBg, colors.darkBlueBg]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.page}
    >
      <ScreenStatusBar barStyle="light-content" />
      <SafeArea style={styles.page}>
        <Box flexDirection="row" gap={spacing.spacing8} padding="pageSpacing">
          {SLIDES.map((_, index) => (
            <Box key={index} style={styles.track}>
              <Animated.View
                style={[
                  styles.fill,
                  {
                    width:
                      index === slide
                        ? progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] })
                        : index < slide
                          ? '100%'
                          : '0%',
                  },
                ]}
              />
            </Box>
          ))}
        </Box>
        <Box style={styles.close}>
          <FontIcon
            name="times"
            type="light"
            size={scale(22)}
            color={colors.whiteText}
            accessibilityLabel={t('common.close')}
            onPress={goBack}
          />
        </Box>
        <Box flex={1}>
          <LiveRegion announcement={`${t(title)}. ${t(text)}`} style={styles.slide}>
            <Picture />
            <Text accessibilityRole="header" variant="text24B" color="whiteText" textAlign="center">
              {t(title)}
            </Text>
            <Text variant="text14" color="grayBorder" textAlign="center">
              {t(text)}
            </Text>
            <ForwardArrowIcon />
          </LiveRegion>
          <Box style={styles.pressAreas}>
            {[
              { name: t('otp_authentication.go_back'), step: -1 },
              { name: t('common.next'), step: 1 },
            ].map(({ name, step }) => (
              <Pressable
                key={step}
                accessibilityRole="button"
                accessibilityLabel={name}
                onPress={() => showSlide(slide + step)}
                onLongPress={pause}
                onPressOut={resume}
                style={styles.page}
              />
            ))}
          </Box>
        </Box>
        <Button
          size="large"
          label={t('buttonLabel.create_goal')}
          bgColor={colors.inactiveCellColor}
          addBottomSpacing
          onPress={close}
        />
      </SafeArea>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  track: { flex: 1, height: scale(4), borderRadius: 2, backgroundColor: colors.darkTertiaryBlue },
  fill: { height: '100%', borderRadius: 2, backgroundColor: colors.darkTertiaryBlue_700 },
  close: { alignSelf: 'flex-end', marginRight: spacing.pageSpacing },
  slide: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.spacing20,
    paddingHorizontal: spacing.spacing40,
  },
  pressAreas: { position: 'absolute', width: '100%', height: '100%', flexDirection: 'row' },
});
