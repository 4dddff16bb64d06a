/*
 * Draws a strip that is a single button: a warning icon, the translated message, a call to act and
 * an arrow. The two texts come from the translations, so the caller decides just what a press
 * does, how the strip is placed and its test id.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';
import { getIcons } from '../icons';

interface ConsentRevokedProps {
  onPress?: () => void;
  /**
   * Comes last in the style array, so it can override the strip's background, padding and corners.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * The message gets the same id with `_title` appended.
   */
  testID?: string;
}

/** A strip that says that a consent was revoked, and leads to a new one. */
export function ConsentRevoked({ onPress, style, testID = TestID.consentRevoked }: ConsentRevokedProps) {
  const { consentRevoked, relinkNow } = useTranslations();
  const { SHADES } = useSdkTheme().theme.colors;
  const { Danger, RightArrow } = getIcons();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.strip, { backgroundColor: SHADES.DEFAULT }, style]}
      {...getTestIdProps(testID)}
    >
      <Danger width={14} height={14} />
      <Text font="medium" size="xsmall" style={{ flex: 1 }} {...getTestIdProps(`${testID}_title`)}>
        {consentRevoked}
      </Text>
      <Text font="semibold" size="xsmall" color="PRIMARY.500">
        {relinkNow}
      </Text>
      <RightArrow width={12} height={12} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12, borderRadius: 12 },
});
