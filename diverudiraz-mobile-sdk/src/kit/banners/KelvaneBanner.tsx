/*
 * Draws a promotional card with a title, a description, a button and a picture in the lower right
 * corner. The whole card is one touch target: the button inside has its touch disabled, and
 * `navigateToSDK` is attached to the card. Each text can be given by the caller and otherwise
 * comes from useBannerTexts.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useBannerTexts } from '../../store/hooks';
import { Button } from '../buttons/Button';
import { getIcons } from '../icons';

interface KelvaneBannerProps {
  /**
   * This and the next two props override the translated texts one by one, so a caller can change
   * the title and keep the rest.
   */
  title?: string;
  description?: string;
  buttonLabel?: string;
  /**
   * Attached to the outer Pressable alone. Giving the button a handler as well would create a
   * second touch target for the same action.
   */
  navigateToSDK?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Invites customers to open the passbook. For the screens of the app around it. */
export function KelvaneBanner({ title, description, buttonLabel, navigateToSDK, style }: KelvaneBannerProps) {
  const { PRIMARY, SHADES, TERTIARY } = useSdkTheme().theme.colors;
  const texts = useBannerTexts();
  const { ConsolidatedNetWorth } = getIcons();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={navigateToSDK}
      style={[styles.card, { backgroundColor: TERTIARY.VIOLET[100] }, style]}
      {...getTestIdProps(TestID.kelvaneBanner)}
    >
      <Box flex={1} paddingHorizontal={16}>
        <Text font="bold" size="h6" color="SHADES.BLACK_100" style={styles.title}>
          {title ?? texts.consolidatedBannerTitle}
        </Text>
        <Text size="xsmall" color="NEUTRAL.600" style={styles.description}>
          {description ?? texts.consolidatedBannerSubTitle}
        </Text>
        <Button
          disableTouch
          label={buttonLabel ?? texts.labelGetStarted}
          testID={TestID.bannerViewNowBtnClicked}
          style={[styles.button, { backgroundColor: PRIMARY[500] }]}
          buttonTextStyle={{ color: SHADES.WHITE_00 }}
        />
      </Box>
      <ConsolidatedNetWorth width={120} height={120} style={styles.picture} />
    </Pressable>
  );
}

/**
 * The picture is absolute and takes no room in the row, so the text column spans the full width.
 * The maximum width of the description keeps its lines short on the side where the picture lies.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', marginHorizontal: 20, borderRadius: 16 },
  title: { maxWidth: 250, marginTop: 16, letterSpacing: 0.2 },
  description: { maxWidth: 176, marginTop: 8, opacity: 0.7 },
  button: {
    alignSelf: 'flex-start',
    width: 'auto',
    minHeight: 40,
    marginTop: 10,
    marginBottom: 20,
    borderRadius: 10,
  },
  picture: { position: 'absolute', right: 1, bottom: 1 },
});
