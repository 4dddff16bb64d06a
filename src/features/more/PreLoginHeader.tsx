import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { BlueIllustration } from '#/components/global/pictures/BlueIllustration';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { spacing } from '#/components/global/theme/spacing';
import { ScreenStatusBar } from '#/components/ScreenStatusBar';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { MENU_CORNER } from './measures';

const { pages, channel, cta } = analyticsKeys;

/** Invites guests to sign up. It reaches up to the top of the screen. */
export function PreLoginHeader() {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(pages.More, channel.More);

  const signUp = () => {
    const { Onboarding } = channel;
    useStore.setState({
      forgotMpin: false,
      currentModule: { module: Onboarding, pagename: Onboarding, channel: Onboarding },
    });
    handleClickEvent(cta.SignUpLogIn);
    pushOnce('auth', { screen: 'signUp' });
  };
  return (
    <Box style={styles.header}>
      <ScreenStatusBar hidden />
      <BlueIllustration style={styles.picture} />
      <Box style={styles.texts}>
        <Text accessibilityRole="header" variant="text20SB" color="whiteText">
          {t('common.splash.slider_one_title')}
        </Text>
        <Text variant="text14" color="whiteText">
          {t('common.splash.slider_one_description')}
        </Text>
      </Box>
      <Button size="large" label={t('splash.login')} onPress={signUp} />
    </Box>
  );
}

const styles = StyleSheet.create({
  header: {
    gap: spacing.spacing16,
    paddingTop: 60,
    paddingBottom: spacing.spacing30 + MENU_CORNER,
    paddingHorizontal: spacing.spacing20,
    overflow: 'hidden',
    backgroundColor: colors.primaryHeaderBg,
  },
  picture: { position: 'absolute', top: 0, right: 0 },
  // Leaves space for the picture beside the text, which has the same size on every phone.
  texts: { gap: spacing.spacing4, paddingRight: 110 },
});
