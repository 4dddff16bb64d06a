/*
 * Draws a banner with an optional icon, title and description above a line that looks like a link.
 * The whole banner is one button, so a press on the link text or elsewhere on it ends up in the
 * same `onPress`. It knows nothing of consent states: the caller picks the texts and icons that
 * fit.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../../settings/testIds';
import type { Icon } from '../icons';

interface ConsentStatusBannerProps {
  onPress?: () => void;
  statusText?: string;
  statusDesc?: string;
  /**
   * A component, not an element, because the banner sets its size (24, and 12 for `linkIcon`). The
   * props are renamed with a capital when destructured, since JSX takes lower-case tags for
   * built-in elements.
   */
  mainIcon?: Icon;
  linkText?: string;
  linkIcon?: Icon;
  /**
   * Applied after the banner's own styles, so it wins over them, even over the background.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Says what is wrong with an account's consent. Pressing it leads to a new consent. */
export function ConsentStatusBanner({
  onPress,
  statusText,
  statusDesc,
  mainIcon: MainIcon,
  linkText,
  linkIcon: LinkIcon,
  style,
  testID = TestID.consentStatusBanner,
}: ConsentStatusBannerProps) {
  const { DESTRUCTIVE } = useSdkTheme().theme.colors;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.banner, { backgroundColor: DESTRUCTIVE[50] }, style]}
      {...getTestIdProps(testID)}
    >
      {MainIcon && <MainIcon width={24} height={24} />}
      <Box flex={1}>
        {statusText && (
          <Text font="semibold" {...getTestIdProps(`${testID}_title`)}>
            {statusText}
          </Text>
        )}
        {statusDesc && (
          <Text size="xsmall" color="NEUTRAL.600" {...getTestIdProps(`${testID}_description`)}>
            {statusDesc}
          </Text>
        )}
        <Box flexDirection="row" alignItems="center" gap={6} marginTop={10}>
          <Text font="semibold" size="xsmall" color="PRIMARY.500">
            {linkText}
          </Text>
          {LinkIcon && <LinkIcon width={12} height={12} />}
        </Box>
      </Box>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', gap: 16, padding: 16, borderRadius: 12 },
});
