import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useBannerTexts } from '../../store/hooks';
import { ButtonWithRightArrow } from '../buttons/ButtonWithRightArrow';
import { getIcons } from '../icons';

interface KelvaneSmallBannerProps {
  title?: string;
  description?: string;
  buttonLabel?: string;
  navigateToSDK?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Another banner that opens the passbook. For the screens of the app around it. */
export function KelvaneSmallBanner({
  title,
  description,
  buttonLabel,
  navigateToSDK,
  style,
}: KelvaneSmallBannerProps) {
  const { theme } = useSdkTheme();
  const texts = useBannerTexts();
  const { TopEllipse, AppEntryBanner, AppEntryRightArrow } = getIcons(theme.dark);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={navigateToSDK}
      style={[styles.card, { backgroundColor: theme.colors.TERTIARY.VIOLET[500] }, style]}
      {...getTestIdProps(TestID.kelvaneSmallBanner)}
    >
      <TopEllipse width={300} height={155} style={styles.ellipse} />
      <Box flex={2} justifyContent="space-between">
        <Text font="semibold" size="large" color="SHADES.WHITE_00">
          {title ?? texts.sdkEntryCardTitle}
        </Text>
        <Text size="xsmall" color="SHADES.WHITE_00" style={styles.dimmed}>
          {description ?? texts.sdkEntryCardSubTitle}
        </Text>
        <ButtonWithRightArrow
          disableTouch
          label={buttonLabel ?? texts.viewNow}
          rightIcon={AppEntryRightArrow}
          arrowWidth={14}
          arrowHeight={14}
          testID={TestID.bannerGetStartedBtnClicked}
          style={styles.button}
          buttonTextStyle={styles.buttonText}
        />
      </Box>
      <Box flex={1} alignItems="flex-end" justifyContent="flex-end">
        <AppEntryBanner width={110} height={110} />
      </Box>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { height: 135, flexDirection: 'row', padding: 16, borderRadius: 16, overflow: 'hidden' },
  dimmed: { opacity: 0.8 },
  button: { width: 'auto', alignSelf: 'flex-start', backgroundColor: 'transparent' },
  buttonText: { color: '#FFFFFF' },
  ellipse: { position: 'absolute', top: -44, right: -44 },
});
